import { type ReactNode, startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type ScrollView, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Boundary } from '#/components/feedback/ErrorBoundary'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { outOfReach } from '#/platform/views/styles'
import { endEditing } from '#/utils/editing'
import { DrawingWaits, useDrawingWaits } from './renderingDeferred'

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

/** Milliseconds: the page in sight has this long to itself, and each of the others after it. */
const HEAD_START = 300
const TURN = 50

/** Pages side by side. Once created they stay and keep their state. Those out of sight are drawn last, the nearest first. */
export function Pager({ children, page, onSwipe, lazy = false, style }: Props) {
  const box = useRef<View>(null)
  const scroller = useRef<ScrollView>(null)
  const hasTurned = useRef(false)
  const [width, setWidth] = useState(0)
  const [height, setHeight] = useState(0)
  const [isMoving, setIsMoving] = useState(false)

  const [drawnReach, setDrawnReach] = useState(0)
  const hasTurnsLeft = !lazy && drawnReach < children.length - 1

  // Known before the first picture, which would otherwise be an empty one.
  useLayoutEffect(() => {
    const size = box.current?.getBoundingClientRect()
    setWidth(size?.width ?? 0)
    setHeight(size?.height ?? 0)
  }, [])

  useEffect(() => {
    if (!hasTurnsLeft) return
    const next = () => startTransition(() => setDrawnReach(drawnReach + 1))
    const timer = setTimeout(next, drawnReach === 0 ? HEAD_START : TURN)
    return () => clearTimeout(timer)
  }, [hasTurnsLeft, drawnReach])

  const turn = () => {
    // A new pager stands on its first page, and scrolling would have everything laid out once more.
    if (page === 0 && !hasTurned.current) return
    hasTurned.current = true
    scroller.current?.scrollTo({ x: page * width, animated: false })
  }

  useLayoutEffect(turn, [page, width])

  const follow = (place: number) => {
    const nearest = Math.round(place)
    const isSettled = Math.abs(place - nearest) < 0.01
    setIsMoving(!isSettled)
    if (isSettled && nearest !== page) onSwipe?.(nearest)
  }

  return (
    <AppView
      onLayout={({ nativeEvent: { layout } }) => {
        setWidth(layout.width)
        setHeight(layout.height)
      }}
      ref={box}
      style={[styles.pager, style]}
    >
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
              isDue={Math.abs(index - page) <= Math.max(drawnReach, isMoving ? 1 : 0)}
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

type PageProps = {
  children: ReactNode
  isDue: boolean
  isShown: boolean
  isMoving: boolean
  lazy: boolean
  style: ViewStyle
}

function Page({ children, isDue, isShown, isMoving, lazy, style }: PageProps) {
  const [wasShown, setWasShown] = useState(isShown)
  if (isShown && !wasShown) setWasShown(true)
  const [wasDue, setWasDue] = useState(isDue)
  if (isDue && !wasDue) setWasDue(true)
  const waits = useDrawingWaits() || !wasDue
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
      <DrawingWaits value={waits}>
        <Boundary>{(wasShown || !lazy) && children}</Boundary>
      </DrawingWaits>
    </AppView>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
})
