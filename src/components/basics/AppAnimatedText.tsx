import type { ComponentProps } from 'react'
import { Animated } from 'react-native'
import { AppText } from './AppText'

const AnimatedText = Animated.createAnimatedComponent(AppText)

/** Keeps its size whatever the device's font scaling says: a moving text has a measured place. */
export function AppAnimatedText(props: ComponentProps<typeof AnimatedText>) {
  return <AnimatedText allowFontScaling={false} {...props} />
}
