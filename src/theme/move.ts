import { useEffect, useState } from 'react'
import { AccessibilityInfo, Animated, Easing } from 'react-native'
import { motion } from './tokens'

let isReduced = false
const remember = (value: boolean) => {
  isReduced = value
}
AccessibilityInfo.isReduceMotionEnabled().then(remember)
AccessibilityInfo.addEventListener('reduceMotionChanged', remember)

/** The application's one movement; it takes no time where the device asks for reduced motion. */
export function move(value: Animated.Value, toValue: number) {
  return Animated.timing(value, {
    duration: isReduced ? 0 : motion.move,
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
