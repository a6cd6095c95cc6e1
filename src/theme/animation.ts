import { useEffect, useState } from 'react'
import { AccessibilityInfo, Animated, Easing } from 'react-native'
import { motion } from './tokens'

let isReduced = false
const remember = (value: boolean) => {
  isReduced = value
}
AccessibilityInfo.isReduceMotionEnabled().then(remember)
AccessibilityInfo.addEventListener('reduceMotionChanged', remember)

/** How long a movement takes: no time where the device asks for reduced motion. */
export const moveTime = () => (isReduced ? 0 : motion.move)

/** The application's one movement. */
export function move(value: Animated.Value, toValue: number) {
  return Animated.timing(value, {
    duration: moveTime(),
    easing: Easing.bezier(0.2, 0, 0, 1),
    toValue,
    useNativeDriver: false,
  })
}

/** A value that starts at `target` and moves after it. */
export function useMoving(target: number) {
  const [value] = useState(() => new Animated.Value(target))
  useEffect(() => {
    const movement = move(value, target)
    movement.start()
    return () => movement.stop()
  }, [value, target])
  return value
}
