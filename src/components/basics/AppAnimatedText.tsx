import type { ComponentProps } from 'react'
import { Animated } from 'react-native'
import { AppText } from './AppText'

const AnimatedText = Animated.createAnimatedComponent(AppText)

/**
 * Animated text that ignores the device's font scaling, because its position is calculated for a fixed font
 * size.
 */
export function AppAnimatedText(props: ComponentProps<typeof AnimatedText>) {
  return <AnimatedText allowFontScaling={false} {...props} />
}
