import { type ComponentProps, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { gradientBackground, showsHorizontalScrollBars } from '#/platform/views/styles'
import { colors, spacing } from '#/theme/tokens'
import { AppScrollView } from './AppScrollView'

type Props = ComponentProps<typeof AppScrollView> & {
  /** Adds space around the content, so that the focus rings of its buttons aren't cut off. */
  hasRoomForFocusRing?: boolean
  /**
   * Background colour behind the scroll view. The content fades into this colour at the scroll view's edges.
   */
  backgroundColor?: string
}

/** Horizontal scroll view. An edge fades out if there is more content beyond it. */
export function HorizontalScroll({
  hasRoomForFocusRing,
  backgroundColor = colors.white,
  style,
  ...scroller
}: Props) {
  const { contentContainerStyle, onLayout, ...rest } = scroller
  // Horizontal padding of the content. An edge only fades if more than this padding is scrolled out of view.
  const edge = Number(StyleSheet.flatten(contentContainerStyle)?.paddingHorizontal) || 0
  const measures = useRef({ width: 0, content: 0, offset: 0 })
  const [hasBefore, setHasBefore] = useState(false)
  const [hasAfter, setHasAfter] = useState(false)

  const measure = (change: Partial<typeof measures.current>) => {
    Object.assign(measures.current, change)
    const { width, content, offset } = measures.current
    setHasBefore(offset > edge + 1)
    setHasAfter(content - width - offset > edge + 1)
  }

  return (
    <AppView style={[styles.box, hasRoomForFocusRing && styles.roomyBox, style]}>
      <AppScrollView
        contentContainerStyle={[hasRoomForFocusRing && styles.roomy, contentContainerStyle]}
        horizontal
        // If this view is inside a pager, dragging must scroll this view, not turn the page.
        nestedScrollEnabled={hasBefore || hasAfter}
        onContentSizeChange={content => measure({ content })}
        onLayout={event => {
          measure({ width: event.nativeEvent.layout.width })
          onLayout?.(event)
        }}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
        scrollEventThrottle={100}
        showsHorizontalScrollIndicator={showsHorizontalScrollBars}
        {...rest}
      />
      {hasBefore && <AppView style={[styles.fade, styles.before, fadeTo('left', backgroundColor)]} />}
      {hasAfter && <AppView style={[styles.fade, styles.after, fadeTo('right', backgroundColor)]} />}
    </AppView>
  )
}

function fadeTo(side: 'left' | 'right', ground: string) {
  return gradientBackground(`linear-gradient(to ${side}, ${ground}00, ${ground})`)
}

const styles = StyleSheet.create({
  after: { right: 0 },
  before: { left: 0 },
  box: { flexDirection: 'row' },
  fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: spacing.xxl },
  roomy: { padding: spacing.xs },
  roomyBox: { margin: -spacing.xs },
})
