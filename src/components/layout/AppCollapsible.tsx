/*
 * Animates the height between zero and the measured height of the content. A change of `collapsed`
 * starts a movement, and its end removes the explicit height, so open content can grow or shrink
 * freely again. The first render doesn't animate.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, type ViewProps } from 'react-native'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppView } from '#/components/basics/AppView'
import { animateTo } from '#/theme/animation'

type Props = ViewProps & {
  collapsed: boolean
  onAnimationEnd?: () => void
  /** If true, the content still reacts to taps while it collapses. */
  enablePointerEvents?: boolean
}

/**
 * Expands and collapses its content with an animation. Collapsed content stays mounted, but is hidden from
 * the keyboard and from screen readers.
 */
export function AppCollapsible(props: Props) {
  const { collapsed, onAnimationEnd, enablePointerEvents, style, children, ...rest } = props
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1))
  const [contentHeight] = useState(() => new Animated.Value(0))
  const [target, setTarget] = useState(collapsed)
  const [isMoving, setIsMoving] = useState(false)
  // Set during rendering, not in an effect, so that React renders again before it shows content
  // that is already folded without having moved.
  if (target !== collapsed) {
    setTarget(collapsed)
    setIsMoving(true)
  }

  const onEnd = useEffectEvent(() => {
    setIsMoving(false)
    onAnimationEnd?.()
  })
  useEffect(() => {
    if (!isMoving) return
    const movement = animateTo(openness, target ? 0 : 1)
    // A reversal halfway stops this movement with `finished` false, so `onEnd` runs only for the
    // movement that completes.
    movement.start(({ finished }) => finished && onEnd())
    return () => movement.stop()
  }, [isMoving, openness, target])

  const isFolded = collapsed && !isMoving
  return (
    <AppAnimatedView
      {...rest}
      style={[
        style,
        isMoving && [styles.moving, { height: Animated.multiply(openness, contentHeight) }],
        isFolded && styles.folded,
        collapsed && !enablePointerEvents && styles.untouchable,
      ]}
    >
      <AppView
        onLayout={({ nativeEvent }) => {
          // Folded content can report a height of 0. Ignoring it keeps the last real height for
          // the next expansion: at 200 and half open, the height is 100.
          if (nativeEvent.layout.height > 0) contentHeight.setValue(nativeEvent.layout.height)
        }}
      >
        {children}
      </AppView>
    </AppAnimatedView>
  )
}

const styles = StyleSheet.create({
  folded: { display: 'none' },
  moving: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
})
