import { type ReactNode, startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type ScrollView, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { ErrorBoundary } from '#/components/feedback/ErrorBoundary'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { inertStyle } from '#/platform/views/styles'
import { endEditing } from '#/utils/editing'
import { RenderingDeferred, useIsRenderingDeferred } from './renderingDeferred'

type Props = {
  children: ReactNode[]
  /** Index of the pager's current page, starting at 0. */
  page: number
  /** Called after a swipe, with the index of the new page. If omitted, the user can't swipe. */
  onSwipe?: (page: number) => void
  /** If true, a page is mounted when it is first shown. Otherwise all pages are mounted at once. */
  lazy?: boolean
  style?: StyleProp<ViewStyle>
}

/** Milliseconds to wait before rendering the pages next to the current one. */
const FIRST_DELAY = 300
/** Milliseconds to wait before rendering each further page. */
const NEXT_DELAY = 50

/** Shows one of several pages. Hidden pages keep their state. */
export function Pager({ children, page, onSwipe, lazy = false, style }: Props) {
  const box = useRef<View>(null)
  const scroller = useRef<ScrollView>(null)
  const hasScrolled = useRef(false)
  const [width, setWidth] = useState(0)
  const [height, setHeight] = useState(0)
  const [isMoving, setIsMoving] = useState(false)

  const [renderedDistance, setRenderedDistance] = useState(0)
  const hasPagesLeft = !lazy && renderedDistance < children.length - 1

  // Measure before the first paint. `onLayout` would come later and leave the first frame empty.
  useLayoutEffect(() => {
    const size = box.current?.getBoundingClientRect()
    setWidth(size?.width ?? 0)
    setHeight(size?.height ?? 0)
  }, [])

  useEffect(() => {
    if (!hasPagesLeft) return
    const next = () => startTransition(() => setRenderedDistance(renderedDistance + 1))
    const timer = setTimeout(next, renderedDistance === 0 ? FIRST_DELAY : NEXT_DELAY)
    return () => clearTimeout(timer)
  }, [hasPagesLeft, renderedDistance])

  const scrollToPage = () => {
    // A new pager is already at its first page. Scrolling there would only cause another layout.
    if (page === 0 && !hasScrolled.current) return
    hasScrolled.current = true
    scroller.current?.scrollTo({ x: page * width, animated: false })
  }

  useLayoutEffect(scrollToPage, [page, width])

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
          onContentSizeChange={scrollToPage}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x / width)}
          pagingEnabled
          ref={scroller}
          scrollEnabled={onSwipe !== undefined}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
        >
          {children.map((content, index) => (
            <Page
              isDue={Math.abs(index - page) <= Math.max(renderedDistance, isMoving ? 1 : 0)}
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
  const isDeferred = useIsRenderingDeferred() || !wasDue
  // Ends editing when the page is hidden, because Android doesn't take the focus from a hidden text field.
  const [hasFocus, setHasFocus] = useState(false)
  useEffect(() => {
    if (hasFocus && !isShown) endEditing()
  }, [hasFocus, isShown])
  return (
    <AppView
      aria-hidden={!isShown}
      onBlur={() => setHasFocus(false)}
      onFocus={() => setHasFocus(true)}
      style={[style, !isShown && !isMoving && inertStyle]}
    >
      <RenderingDeferred value={isDeferred}>
        <ErrorBoundary>{(wasShown || !lazy) && children}</ErrorBoundary>
      </RenderingDeferred>
    </AppView>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
})
