import { type ComponentProps, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { gradientGround } from '#/platform/views/styles'
import { colors, spacing } from '#/theme/tokens'
import { AppScrollView } from './AppScrollView'

type Props = ComponentProps<typeof AppScrollView> & {
  /** Leaves room around the content for the focus rings of its buttons. */
  roomy?: boolean
  /** Colour of what it lies on. */
  ground?: string
}

/** Scrolls sideways; where its content goes on, it fades into the ground. */
export function SidewaysScroll({ roomy, ground = colors.white, style, ...scroller }: Props) {
  const { contentContainerStyle, onLayout, ...rest } = scroller
  // Empty space that goes on needs no fade.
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
    <AppView style={[styles.box, roomy && styles.roomyBox, style]}>
      <AppScrollView
        contentContainerStyle={[roomy && styles.roomy, contentContainerStyle]}
        horizontal
        // Or a pager around it would take the drag; that still turns where there is nothing to scroll.
        nestedScrollEnabled={hasBefore || hasAfter}
        onContentSizeChange={content => measure({ content })}
        onLayout={event => {
          measure({ width: event.nativeEvent.layout.width })
          onLayout?.(event)
        }}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
        scrollEventThrottle={100}
        showsHorizontalScrollIndicator={false}
        {...rest}
      />
      {hasBefore && <AppView style={[styles.fade, styles.before, fadeTo('left', ground)]} />}
      {hasAfter && <AppView style={[styles.fade, styles.after, fadeTo('right', ground)]} />}
    </AppView>
  )
}

function fadeTo(side: 'left' | 'right', ground: string) {
  return gradientGround(`linear-gradient(to ${side}, ${ground}00, ${ground})`)
}

const styles = StyleSheet.create({
  after: { right: 0 },
  before: { left: 0 },
  box: { flexDirection: 'row' },
  fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: spacing.xxl },
  roomy: { padding: spacing.xs },
  roomyBox: { margin: -spacing.xs },
})
