import { StyleSheet, View } from 'react-native'

/** The ground behind a layer's content: it answers to a touch, but no key and no screen reader finds it. */
export function Backdrop({ onPress }: { onPress: () => void }) {
  return (
    <View
      onResponderRelease={onPress}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  )
}
