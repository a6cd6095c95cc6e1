/*
 * Hands its props unchanged to React Native's View.
 */
import { View, type ViewProps } from 'react-native'

export function AppView(props: ViewProps) {
  return <View {...props} />
}
