import type { GestureResponderEvent } from 'react-native'

/** Whether this press is the second of a double click. `detail` contains the browser's click count. */
export function isSecondTap(event: GestureResponderEvent) {
  return (event as unknown as UIEvent).detail > 1
}
