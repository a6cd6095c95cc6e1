import type { ViewProps } from 'react-native'
import { endEditing } from '#/utils/editing'

let isOutside = false

const recordTouch = (isBackground: boolean) => () => {
  isOutside = isBackground
  return false
}

/**
 * Props for a view that closes the soft keyboard when the user taps outside of all buttons and fields. The
 * `recordTouch` handlers return false, so that lists inside the view can scroll.
 */
export const dismissKeyboardProps: ViewProps = {
  onStartShouldSetResponderCapture: recordTouch(false),
  onStartShouldSetResponder: recordTouch(true),
  onTouchEnd: () => isOutside && endEditing(),
}
