import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'

/** Registers the root component under the name that the Android activity requests. */
export function start(name: string, Root: ComponentType) {
  if (!__DEV__) silenceConsole()
  AppRegistry.registerComponent(name, () => Root)
}

/** Disables logging. Device logs can be read over USB, and error messages may contain customer data. */
function silenceConsole() {
  for (const level of ['debug', 'error', 'info', 'log', 'trace', 'warn'] as const) console[level] = () => {}
}

/**
 * Ignores uncaught errors of event handlers, as browsers do. By default, React Native leaves a white screen.
 * Call this when the first screen is shown. Until then, an uncaught error makes expo-updates roll back a
 * broken update.
 */
export function ignoreUncaughtErrors() {
  if (!__DEV__) ErrorUtils.setGlobalHandler(() => {})
}
