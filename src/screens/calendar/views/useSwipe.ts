import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** How far a finger moves sideways to mean it, and how far up or down it may stray. */
const enough = 50

/** Notices a finger that moves sideways: 1 when it pulls the next page in, -1 for the last one. Once a touch. */
export function useSwipe(onSwipe: (pages: 1 | -1) => void) {
  const start = useRef<{ x: number; y: number }>(undefined)
  const travelOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    start.current && { x: pageX - start.current.x, y: Math.abs(pageY - start.current.y) }

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { x: pageX, y: pageY }
      return false
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) => {
      const travel = travelOf(event)
      return !!travel && Math.abs(travel.x) > Math.max(2, travel.y)
    },
    onResponderMove: (event: GestureResponderEvent) => {
      const travel = travelOf(event)
      if (!travel || travel.y > enough || Math.abs(travel.x) <= enough) return
      start.current = undefined
      onSwipe(travel.x < 0 ? 1 : -1)
    },
  }
}
