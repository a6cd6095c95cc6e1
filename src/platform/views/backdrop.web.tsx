import { StyleSheet, View } from 'react-native'

// Calls `onPress` on `click`, not on `touchend`. Otherwise the backdrop would already be gone when the click
// follows, and the element behind it would be clicked.
export function Backdrop({ onPress }: { onPress: () => void }) {
  return <View {...{ onClick: onPress }} style={StyleSheet.absoluteFill} />
}
