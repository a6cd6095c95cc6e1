/*
 * Lays its children out as pages of equal size in a horizontal scroller and keeps the scroll
 * position in step with `page`. The parent owns that number: a finished swipe is only reported
 * through `onSwipe`, and the parent has to hand the new number back. Pages out of sight stay
 * mounted but are put out of reach while nothing moves.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { outOfReach } from '#/platform/styles'
import { endEditing } from '#/utils/editing'
import { AppScrollView } from './AppScrollView'
import { AppView } from './AppView'
import { Boundary } from './Boundary'

type Props = {
  children: ReactNode[]
  /** The page shown, counted from 0. */
  page: number
  /** Lets the user swipe, and tells on which page that ended. */
  onSwipe?: (page: number) => void
  /** Creates a page when it is first shown, not all of them at once. */
  lazy?: boolean
  style?: StyleProp<ViewStyle>
}

/** Pages side by side. Once created they stay and keep their state. */
export function Pager({ children, page, onSwipe, lazy = false, style }: Props) {
  const scroller = useRef<ScrollView>(null)
  // Both are 0 until the first layout, and the scroller waits for a width, since pages and offsets
  // are computed from it.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const [isMoving, setIsMoving] = useState(false)

  // Page 2 at a width of 360 lies at x = 720. It doesn't animate, so a change of `page` is a jump.
  const turn = () => {
    scroller.current?.scrollTo({ x: page * width, animated: false })
  }

  // A new width moves the pages' edges, so after a rotation the same page needs a new offset.
  // `onContentSizeChange` repeats the turn once the content is wide enough to scroll that far.
  useLayoutEffect(turn, [page, width])

  // `place` is the offset in pages: 1.4 is on the way, 1.004 counts as settled on 1. The scroll
  // that `turn` causes ends on `page` itself and so isn't reported as a swipe.
  const follow = (place: number) => {
    const nearest = Math.round(place)
    const isSettled = Math.abs(place - nearest) < 0.01
    setIsMoving(!isSettled)
    if (isSettled && nearest !== page) onSwipe?.(nearest)
  }

  return (
    <AppView onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={[styles.pager, style]}>
      {width > 0 && (
        <AppScrollView
          horizontal
          onContentSizeChange={turn}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x / width)}
          pagingEnabled
          ref={scroller}
          scrollEnabled={onSwipe !== undefined}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
        >
          {children.map((content, index) => (
            <Page
              isMoving={isMoving}
              isShown={index === page}
              key={index}
              lazy={lazy}
              style={{ width, height }}
            >
              {content}
            </Page>
          ))}
        </AppScrollView>
      )}
    </AppView>
  )
}

type PageProps = { children: ReactNode; isShown: boolean; isMoving: boolean; lazy: boolean; style: ViewStyle }

function Page({ children, isShown, isMoving, lazy, style }: PageProps) {
  const [wasShown, setWasShown] = useState(isShown)
  // Set while rendering, so a lazy page has its content at once when it is shown. It never goes
  // back to false, which is what keeps the state of a page that was left.
  if (isShown && !wasShown) setWasShown(true)
  // Android would let the typing go on in a field that nobody sees.
  const [hasFocus, setHasFocus] = useState(false)
  useEffect(() => {
    if (hasFocus && !isShown) endEditing()
  }, [hasFocus, isShown])
  return (
    <AppView
      aria-hidden={!isShown}
      onBlur={() => setHasFocus(false)}
      onFocus={() => setHasFocus(true)}
      style={[style, !isShown && !isMoving && outOfReach]}
    >
      <Boundary>{(wasShown || !lazy) && children}</Boundary>
    </AppView>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
})
