/*
 * Passes its props unchanged to the animated view of React Native.
 */
import type { ComponentProps } from 'react'
import { Animated } from 'react-native'

export function AppAnimatedView(props: ComponentProps<typeof Animated.View>) {
  return <Animated.View {...props} />
}
