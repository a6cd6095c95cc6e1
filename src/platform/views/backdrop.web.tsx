import { StyleSheet, View } from 'react-native'

// Uses `onClick` because browsers send a click after each touch. If the backdrop already disappeared on
// touch, the click would hit the element below.
export function Backdrop({ onPress }: { onPress: () => void }) {
  return <View {...{ onClick: onPress }} style={StyleSheet.absoluteFill} />
}
