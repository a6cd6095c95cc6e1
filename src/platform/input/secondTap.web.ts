import type { GestureResponderEvent } from 'react-native'

/** Whether this tap is the second of a double tap. The browser counts the taps in `detail`. */
export function isSecondTap(event: GestureResponderEvent) {
  return (event as unknown as UIEvent).detail > 1
}
