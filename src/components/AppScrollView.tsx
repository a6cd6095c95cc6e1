import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

/** A button in it answers to the first touch, also while the keyboard is open. */
export function AppScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />
}
