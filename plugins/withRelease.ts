import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
} from 'expo/config-plugins'
import { checkAndroidRelease, readUpdates } from '../buildSettings'

// Gradle reads the environment when it signs, so that no password is written into the project.
const signing = `
// Replaces the template's public debug key with the bank's key.
android {
    signingConfigs {
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE_FILE')
            if (keystore) storeFile = rootDir.parentFile.toPath().resolve(keystore).toFile()
            storePassword = System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias = System.getenv('ANDROID_KEY_ALIAS')
            keyPassword = System.getenv('ANDROID_KEY_PASSWORD')
        }
    }
    buildTypes {
        release {
            signingConfig = signingConfigs.release
        }
    }
}
`

const withSigningKey: ConfigPlugin = config =>
  withAppBuildGradle(config, project => {
    checkAndroidRelease(process.env)
    if (!project.modResults.contents.includes(signing)) project.modResults.contents += signing
    return project
  })

/** As `updates.requestHeaders` would, which every page would then carry too. */
const withDeploymentKey: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const updates = readUpdates(process.env)
    if (!updates) return project
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults),
      AndroidConfig.Updates.Config.UPDATES_CONFIGURATION_REQUEST_HEADERS_KEY,
      JSON.stringify({ 'deployment-key': updates.deploymentKey }),
    )
    return project
  })

/** Android 8 and older allow http unless they are told. A debug build's own manifest allows it again. */
const withHttpsOnly: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    application.$['android:usesCleartextTraffic'] = 'false'
    return project
  })

/** What only the Android package of a release gets. */
export const withRelease: ConfigPlugin = config => withSigningKey(withDeploymentKey(withHttpsOnly(config)))
