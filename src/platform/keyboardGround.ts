import { Keyboard, type ViewProps } from 'react-native'

/** Properties of a view in which a touch that nothing else answers puts the device's keyboard away. */
export const keyboardGround: ViewProps = {
  onStartShouldSetResponder: () => true,
  onResponderRelease: Keyboard.dismiss,
}
