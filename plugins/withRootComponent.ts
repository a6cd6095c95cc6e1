import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins'

const templateName = /(getMainComponentName\(\): String = )"main"/

/** Sets the name of the Android app's root component. It must match the name in index.ts. */
export const withRootComponent: ConfigPlugin<string> = (config, name) =>
  withMainActivity(config, project => {
    const activity = project.modResults
    activity.contents = activity.contents.replace(templateName, `$1"${name}"`)
    if (!activity.contents.includes(`"${name}"`))
      throw new Error('MainActivity.kt does not contain the name of its root component')
    return project
  })
