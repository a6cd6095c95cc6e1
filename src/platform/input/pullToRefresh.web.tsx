import { useRef } from 'react'
import { type GestureResponderEvent, type RefreshControlProps, View } from 'react-native'

/** How far a finger draws the list down to mean it. */
const enough = 80

/** The browser's lists know no pull of their own: this box around one notices a finger that draws it down from its top. */
export function PullToRefresh({ onRefresh, style, children }: RefreshControlProps) {
  const start = useRef<number | undefined>(undefined)

  function begin({ currentTarget, nativeEvent }: GestureResponderEvent) {
    const list = (currentTarget as unknown as Element).firstElementChild
    start.current = list?.scrollTop === 0 ? nativeEvent.touches[0]?.pageY : undefined
  }

  function end({ nativeEvent }: GestureResponderEvent) {
    const y = nativeEvent.changedTouches[0]?.pageY ?? 0
    if (start.current !== undefined && y - start.current >= enough) onRefresh?.()
    start.current = undefined
  }

  return (
    <View style={style} onTouchStart={begin} onTouchEnd={end}>
      {children}
    </View>
  )
}
