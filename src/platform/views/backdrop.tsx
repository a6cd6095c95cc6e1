import { StyleSheet, View } from 'react-native'

/**
 * Catches taps outside a dialog or menu. This is a `View` because screen readers would stop at a `Pressable`.
 */
export function Backdrop({ onPress }: { onPress: () => void }) {
  return (
    <View
      onResponderRelease={onPress}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  )
}
