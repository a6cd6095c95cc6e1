import { useRef } from 'react'
import { type GestureResponderEvent, type RefreshControlProps, View } from 'react-native'

/** Distance in pixels that the user must pull the list down to refresh it. */
const minimumDistance = 80

/** Replaces React Native's `RefreshControl`, which does nothing in the browser. */
export function PullToRefresh({ onRefresh, style, children }: RefreshControlProps) {
  const start = useRef<number | undefined>(undefined)

  function begin({ currentTarget, nativeEvent }: GestureResponderEvent) {
    const container = currentTarget as unknown as Element
    // Ignore the swipe if the list, or the text field that it starts in, is scrolled down.
    let element = nativeEvent.target as unknown as Element | null
    while (element && element !== container && element.scrollTop === 0) element = element.parentElement
    // React also reports touches in a menu opened from the list, although the menu isn't inside `container`.
    start.current = element === container ? nativeEvent.touches[0]?.pageY : undefined
  }

  function end({ nativeEvent }: GestureResponderEvent) {
    const y = nativeEvent.changedTouches[0]?.pageY ?? 0
    if (start.current !== undefined && y - start.current >= minimumDistance) onRefresh?.()
    start.current = undefined
  }

  return (
    // The list inside has the same `style`. Only the list should scroll and reserve space for a scroll bar.
    <View style={[style, { overflow: 'visible' }]} onTouchStart={begin} onTouchEnd={end}>
      {children}
    </View>
  )
}
