import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** The app keeps running when these settings change, such as the font size or the language. */
const moreConfigChanges =
  '|navigation|fontScale|density|locale|layoutDirection|fontWeightAdjustment|colorMode'

/**
 * Makes tablets respect the app's landscape orientation, turns off split-screen mode, and keeps the activity
 * running during configuration changes.
 */
export const withLandscape: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    // From Android 16 on, tablets ignore an app's orientation unless this property is set.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })

    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$
    // For changes that aren't listed, Android recreates the activity, and all open screens are lost.
    activity['android:configChanges'] += moreConfigChanges
    // In split-screen mode, some buttons would be outside the window.
    Object.assign(activity, { 'android:resizeableActivity': 'false' })
    return project
  })
