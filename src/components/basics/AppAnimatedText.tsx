import type { ComponentProps } from 'react'
import { Animated } from 'react-native'
import { AppText } from './AppText'

const AnimatedText = Animated.createAnimatedComponent(AppText)

/**
 * Animated text for a field's floating label. Font scaling is off, because a larger label would be misplaced.
 */
export function AppAnimatedText(props: ComponentProps<typeof AnimatedText>) {
  return <AnimatedText allowFontScaling={false} {...props} />
}
