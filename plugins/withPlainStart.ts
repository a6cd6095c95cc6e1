import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

/** Removes the placeholder image of Expo's project template from the start-up window. */
export const withPlainStart: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    project.modResults = AndroidConfig.Styles.removeStylesItem({
      xml: project.modResults,
      name: 'android:windowBackground',
      parent: { name: 'Theme.App.SplashScreen' },
    })
    return project
  })
