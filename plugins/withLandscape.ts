import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Device configuration changes that the app handles itself. Otherwise, each would close all open screens. */
const moreConfigChanges =
  '|navigation|fontScale|density|locale|layoutDirection|fontWeightAdjustment|colorMode'

/** Keeps the app in landscape orientation and prevents Android from resizing it. */
export const withLandscape: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    // Without this property, tablets with Android 16 or later ignore the app's orientation.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })

    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$
    activity['android:configChanges'] += moreConfigChanges
    // Some covers hold the tablet upside down. Unlike `userLandscape`, this ignores the rotation lock.
    activity['android:screenOrientation'] = 'sensorLandscape'
    // Prevents resizing: a smaller window would cut off some buttons.
    Object.assign(activity, { 'android:resizeableActivity': 'false' })
    return project
  })
