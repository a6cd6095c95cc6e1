import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Beyond the template's: what a keyboard, a mouse or a scanner brings along, and what the system's settings change. */
const moreConfigChanges =
  '|navigation|fontScale|density|locale|layoutDirection|fontWeightAdjustment|colorMode'

/** Keeps the one activity, in landscape and on the whole screen, through all that may change around it. */
export const withLandscape: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    // From Android 16 on, a tablet ignores the orientation of an application that doesn't insist on it.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })

    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$
    // For any other change Android makes the activity anew, and what the user has open is gone.
    activity['android:configChanges'] += moreConfigChanges
    // In half of a split screen some buttons would lie outside the window.
    Object.assign(activity, { 'android:resizeableActivity': 'false' })
    return project
  })
