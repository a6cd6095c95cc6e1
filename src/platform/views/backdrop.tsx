import { StyleSheet, View } from 'react-native'

/** Transparent area behind a dialog or menu that reacts to taps. The keyboard and screen readers skip it. */
export function Backdrop({ onPress }: { onPress: () => void }) {
  return (
    <View
      onResponderRelease={onPress}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  )
}
