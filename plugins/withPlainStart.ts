import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

/**
 * Removes the template's placeholder image from the start-up window, so that only the app's background colour
 * is visible.
 */
export const withPlainStart: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    project.modResults = AndroidConfig.Styles.removeStylesItem({
      xml: project.modResults,
      name: 'android:windowBackground',
      parent: { name: 'Theme.App.SplashScreen' },
    })
    return project
  })
