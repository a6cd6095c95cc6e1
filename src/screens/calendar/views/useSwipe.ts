import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** Minimum horizontal and maximum vertical distance of a swipe, in points. */
const SWIPE_DISTANCE = 50

/**
 * Detects horizontal swipes. Calls `onSwipe` at most once per gesture: with 1 for a swipe to the left (next
 * page), and with -1 for a swipe to the right (previous page).
 */
export function useSwipe(onSwipe: (pages: 1 | -1) => void) {
  const start = useRef<{ x: number; y: number }>(undefined)
  const distanceOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    start.current && { x: pageX - start.current.x, y: Math.abs(pageY - start.current.y) }

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { x: pageX, y: pageY }
      return false
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) => {
      const travel = distanceOf(event)
      return !!travel && Math.abs(travel.x) > Math.max(2, travel.y)
    },
    onResponderMove: (event: GestureResponderEvent) => {
      const travel = distanceOf(event)
      if (!travel || travel.y > SWIPE_DISTANCE || Math.abs(travel.x) <= SWIPE_DISTANCE) return
      start.current = undefined
      onSwipe(travel.x < 0 ? 1 : -1)
    },
  }
}
