import type { ViewProps } from 'react-native'
import { endEditing } from '#/utils/editing'

let isOnGround = false

const noteTouch = (onGround: boolean) => () => {
  isOnGround = onGround
  return false
}

/**
 * Properties of a view in which a tap or drag that nothing answers ends the editing. The view doesn't take the
 * touch: as its responder it would keep the lists in it from scrolling.
 */
export const keyboardGround: ViewProps = {
  onStartShouldSetResponderCapture: noteTouch(false),
  onStartShouldSetResponder: noteTouch(true),
  onTouchEnd: () => isOnGround && endEditing(),
}
