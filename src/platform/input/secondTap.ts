import type { GestureResponderEvent } from 'react-native'
import { motion } from '#/theme/tokens'

let last = { timestamp: 0, pageX: 0, pageY: 0 }

/** Whether this press is the second of a double tap. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent) {
  const { timestamp, pageX, pageY } = nativeEvent
  const isSoon = timestamp - last.timestamp < motion.doubleTap
  const isNear = Math.hypot(pageX - last.pageX, pageY - last.pageY) < 20
  last = { timestamp, pageX, pageY }
  return isSoon && isNear
}
