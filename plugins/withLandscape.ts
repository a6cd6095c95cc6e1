import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** From Android 16 on, a tablet ignores the orientation of an application that doesn't insist on it. */
export const withLandscape: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    Object.assign(application, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] })
    return project
  })
