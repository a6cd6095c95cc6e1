import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

/** The template's starting window shows a placeholder; without it the window has the application's background. */
export const withPlainStart: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    project.modResults = AndroidConfig.Styles.removeStylesItem({
      xml: project.modResults,
      name: 'android:windowBackground',
      parent: { name: 'Theme.App.SplashScreen' },
    })
    return project
  })
