import type { ExpoConfig } from 'expo/config'
import pkg from './package.json'

/** The stand-in plays the insurer as well. */
const standInAddress = process.env.BASE_URL || '/'

/**
 * The build's configuration: every key that the application reads, with the value that suits the stand-in
 * back end. The environment overrides each of them; a release (LIVE=1 or IS_UAT=1) takes nothing from here.
 */
const standIn = {
  BASE_URL: standInAddress,
  API_VERSION_1_0: 'v1.0/',
  API_VERSION_1_1: 'v1.1/',
  API_VERSION_2_0: 'v2.0/',
  API_VERSION_2_1: 'v2.1/',
  MS_AUTH: 'auth/',
  MS_ADMIN: 'admin/',
  MS_CATEGORY: 'category/',
  MS_BUSSINESS: 'business/',
  MS_RM_PROFILE: 'rm-profile/',
  MS_SALESP: 'sales/',
  MS_CUSTOMER: 'customer/',
  MS_RM_RELATIONSHIP: 'rm-relationship/',
  MS_ACTIVITY: 'activity/',
  MS_SALE: 'sale/',
  MS_WORKFLOW: 'workflow/',
  MS_CUSTOMER_ORG: 'customer-org/',
  MS_REPORT: 'report/',
  MS_KPI: 'kpi/',
  MS_FILE_MANAGEMENT: 'file-management/',
  CLIENT_ID: 'velquin-crm',
  CLIENT_SECRET: 'stand-in',
  GRANT_TYPE: 'password',
  AUDIENCE: 'velquin-crm',
  APIGEE_USERNAME: 'gateway',
  APIGEE_PASSWORD: 'stand-in',
  KEY_ENCRYPT_CUSTOMER_CODE: 'stand-in',
  TOKEN_ID_OCR: 'stand-in',
  TOKEN_KEY_OCR: 'stand-in',
  ACCESS_TOKEN_OCR: 'stand-in',
  SALES_HUB_URL: `${standInAddress}sales-hub`,
  SALES_HUB_WEB_VIEW: `${standInAddress}sales-hub/view/`,
  WEBVIEW_BANCAS: `${standInAddress}bancas/`,
  CRM_PORTAL_URL: 'https://crm.velquin.example',
  OFSAA_URL: 'https://ofsaa.velquin.example',
  TRADE_FINANCE_MAILBOX: 'tttm@velquin.example',
  IT_SUPPORT_MAILBOX: 'hotro.cntt@velquin.example',
  TOKEN_SECRET_SALE_HUB: 'stand-in',
  DEPLOYMENT_KEY: 'stand-in',
}

/** Keys that may stay unset in every build. */
const optional = { LIVE: '', IS_UAT: '', DEFAULT_LANGUAGE_CODE: 'vi', VERSION: pkg.version, UPDATES_URL: '' }

export type BuildConfig = typeof standIn & typeof optional

function readEnvironment(env: Record<string, string | undefined>): BuildConfig {
  const isRelease = env.LIVE === '1' || env.IS_UAT === '1'
  const missing = Object.keys(standIn).filter(key => isRelease && !env[key])
  if (missing.length > 0) {
    throw new Error(`A release needs these keys in its environment: ${missing.join(', ')}`)
  }
  const values = Object.entries({ ...standIn, ...optional }).map(([key, value]) => [key, env[key] || value])
  return Object.fromEntries(values)
}

const buildConfig = readEnvironment(process.env)

/** A page would show them to whoever opens it; what needs them is done by the server there. */
const withoutSecrets = {
  TOKEN_SECRET_SALE_HUB: '',
  TOKEN_ID_OCR: '',
  TOKEN_KEY_OCR: '',
  ACCESS_TOKEN_OCR: '',
}

const config: ExpoConfig = {
  name: 'Velquin CRM',
  slug: 'velquin-crm',
  scheme: 'velquin-crm',
  version: buildConfig.VERSION,
  orientation: 'landscape',
  icon: './src/assets/icons/app-icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'vn.velquin.crm',
    permissions: ['POST_NOTIFICATIONS', 'ACCESS_MEDIA_LOCATION'],
    // Push messages need it; without the file the device has no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  web: { bundler: 'metro', output: 'single' },
  runtimeVersion: { policy: 'appVersion' },
  updates: buildConfig.UPDATES_URL
    ? {
        url: buildConfig.UPDATES_URL,
        checkAutomatically: 'NEVER',
        requestHeaders: { 'deployment-key': buildConfig.DEPLOYMENT_KEY },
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
    // Papers and evidence are photographed; nothing here records sound.
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    'expo-notifications',
    'expo-sqlite',
    ['./plugins/withRootComponent.js', { name: 'RurezavODOVU' }],
  ],
  experiments: { reactCompiler: true },
  extra: process.env.FOR_BROWSER ? { ...buildConfig, ...withoutSecrets } : buildConfig,
}

export default config
