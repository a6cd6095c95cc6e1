/*
 * Passes its props unchanged to the plain view of React Native.
 */
import type { ComponentPropsWithRef } from 'react'
import { View } from 'react-native'

export function AppView(props: ComponentPropsWithRef<typeof View>) {
  return <View {...props} />
}
