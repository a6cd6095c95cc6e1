import type { GestureResponderEvent } from 'react-native'

/** Whether a press is the second of a double click, as the browser counts them. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent) {
  return (nativeEvent as unknown as UIEvent).detail > 1
}
