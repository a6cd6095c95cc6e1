import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, type ViewProps } from 'react-native'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppView } from '#/components/basics/AppView'
import { move } from '#/theme/animation'

type Props = ViewProps & {
  collapsed: boolean
  onAnimationEnd?: () => void
  /** The content takes touches even while it folds away. */
  enablePointerEvents?: boolean
}

/** Folds its content away without ending it. Folded content is out of reach for keys and screen readers. */
export function AppCollapsible(props: Props) {
  const { collapsed, onAnimationEnd, enablePointerEvents, style, children, ...rest } = props
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1))
  const [contentHeight] = useState(() => new Animated.Value(0))
  const [target, setTarget] = useState(collapsed)
  const [isMoving, setIsMoving] = useState(false)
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
    const movement = move(openness, target ? 0 : 1)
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
