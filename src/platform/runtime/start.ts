import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'

/** Hands the root component to the activity, which asks for it by its name. */
export function start(name: string, Root: ComponentType) {
  if (!__DEV__) silenceConsole()
  AppRegistry.registerComponent(name, () => Root)
}

/** The device's log can be read over a cable, and an error may quote a customer's data. */
function silenceConsole() {
  for (const level of ['debug', 'error', 'info', 'log', 'trace', 'warn'] as const) console[level] = () => {}
}
