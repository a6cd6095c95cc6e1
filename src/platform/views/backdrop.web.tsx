import { StyleSheet, View } from 'react-native'

// A click, since the browser sends one after every touch: it must not go to what a closed layer uncovers.
export function Backdrop({ onPress }: { onPress: () => void }) {
  return <View {...{ onClick: onPress }} style={StyleSheet.absoluteFill} />
}
