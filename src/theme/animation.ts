import { useEffect, useState } from 'react'
import { AccessibilityInfo, Animated, Easing } from 'react-native'
import { motion } from './tokens'

let isReduced = false
const setReduced = (value: boolean) => {
  isReduced = value
}
AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)

/** Duration of an animation in milliseconds. 0 if the device is set to reduced motion. */
export const animationDuration = () => (isReduced ? 0 : motion.move)

/** Creates the standard animation of the app. Call `start` on the result. */
export function animateTo(value: Animated.Value, toValue: number) {
  return Animated.timing(value, {
    duration: animationDuration(),
    easing: Easing.bezier(0.2, 0, 0, 1),
    toValue,
    useNativeDriver: false,
  })
}

/** Returns an animated value that follows `target`. */
export function useAnimatedNumber(target: number) {
  const [value] = useState(() => new Animated.Value(target))
  useEffect(() => {
    const movement = animateTo(value, target)
    movement.start()
    return () => movement.stop()
  }, [value, target])
  return value
}
