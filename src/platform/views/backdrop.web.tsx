import { StyleSheet, View } from 'react-native'

// Calls `onPress` on the `click` event. Closing on `touchend` would let the click that follows reach the
// element behind the backdrop.
export function Backdrop({ onPress }: { onPress: () => void }) {
  return <View {...{ onClick: onPress }} style={StyleSheet.absoluteFill} />
}
