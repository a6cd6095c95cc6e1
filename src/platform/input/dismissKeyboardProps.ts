import type { ViewProps } from 'react-native'
import { endEditing } from '#/utils/editing'

let isOutside = false

const recordTouch = (isBackground: boolean) => () => {
  isOutside = isBackground
  return false
}

/**
 * Props for a view that closes the soft keyboard when the user taps outside of all buttons and fields. The
 * view only observes touches. If it became the responder, lists inside couldn't scroll.
 */
export const dismissKeyboardProps: ViewProps = {
  onStartShouldSetResponderCapture: recordTouch(false),
  onStartShouldSetResponder: recordTouch(true),
  onTouchEnd: () => isOutside && endEditing(),
}
