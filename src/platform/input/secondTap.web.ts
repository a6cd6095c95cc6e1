import type { GestureResponderEvent } from 'react-native'

/** Whether a press is the second of a double click, as the browser counts them. Enter comes without `nativeEvent`. */
export function isSecondTap(event: GestureResponderEvent) {
  return (event as unknown as UIEvent).detail > 1
}
