import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
} from 'expo/config-plugins'
import { checkAndroidRelease, readUpdates } from '../buildSettings'

// Gradle reads the signing key's passwords from the environment, to keep them out of the project.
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

/**
 * Adds the key for over-the-air updates to the Android manifest. Expo's `updates.requestHeaders` option would
 * also put the key into the app's public Expo configuration.
 */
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

/** Forbids unencrypted HTTP requests, which Android 8 and older allow by default. */
const withHttpsOnly: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    application.$['android:usesCleartextTraffic'] = 'false'
    return project
  })

/** Prepares the Android project for release builds. */
export const withRelease: ConfigPlugin = config => withSigningKey(withDeploymentKey(withHttpsOnly(config)))
