// Lets this file import TypeScript modules.
import 'tsx/cjs'
import { relative } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { readBuildConfig, readUpdates } from './buildSettings'
import { unusedPermissions } from './plugins/unusedPermissions'
import { withLandscape } from './plugins/withLandscape'
import { withPlainStart } from './plugins/withPlainStart'
import { withReadTimeout } from './plugins/withReadTimeout'
import { withRelease } from './plugins/withRelease'
import { withRootComponent } from './plugins/withRootComponent'
import { COLORS } from './src/theme/tokens'

const updates = readUpdates(process.env)

// Anyone can read this configuration in the built app, so never put secrets here.
const config: ExpoConfig = {
  name: 'Velquin CRM',
  slug: 'velquin-crm',
  version: readBuildConfig(process.env, process.env.BUILD_PLATFORM).VERSION,
  icon: './src/assets/icons/app-icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'vn.velquin.crm',
    // Background colour of the app's window. Visible while the app starts.
    backgroundColor: '#FFFFFF',
    versionCode: Number(process.env.VERSION_CODE) || 1,
    allowBackup: false,
    permissions: ['POST_NOTIFICATIONS', 'ACCESS_MEDIA_LOCATION', 'REQUEST_INSTALL_PACKAGES'],
    blockedPermissions: unusedPermissions,
    // Needed for push messages. Without this file, the device gets no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  web: { bundler: 'metro', output: 'single' },
  runtimeVersion: { policy: 'appVersion' },
  updates: updates
    ? {
        url: updates.url,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: relative(__dirname, updates.certificate),
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'Lato',
              fontDefinitions: [
                { path: './src/assets/fonts/Lato-Light.ttf', weight: 300 },
                { path: './src/assets/fonts/Lato-Regular.ttf', weight: 400 },
                { path: './src/assets/fonts/Lato-Bold.ttf', weight: 700 },
              ],
            },
          ],
        },
      },
    ],
    // The app records no videos, so it needs no permission to record sound.
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-notifications', { icon: './src/assets/icons/notification-icon.png', color: COLORS.primary }],
    'expo-sqlite',
  ],
  experiments: { reactCompiler: true },
}

export default withReadTimeout(
  withRelease(withPlainStart(withLandscape(withRootComponent(config, 'RurezavODOVU')))),
)
