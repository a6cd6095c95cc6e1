import { StyleSheet, View } from 'react-native'

// Calls `onPress` on click, not on touch. If the backdrop closed on touch, the click that follows would press
// what was behind it.
export function Backdrop({ onPress }: { onPress: () => void }) {
  return <View {...{ onClick: onPress }} style={StyleSheet.absoluteFill} />
}
