/*
 * Scrolls a row of tabs so that the chosen one sits in the middle where possible, and lays a fade
 * over each side that hides more. Layout events fill two refs, the place of each tab and the
 * measures of the strip, and both the scrolling and the fades are computed from them. Layouts may
 * arrive in any order, so the position is set again whenever one that matters comes in.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  type LayoutChangeEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppScrollView } from './AppScrollView'
import { AppView } from './AppView'

type Props = {
  /** One element a tab. */
  children: ReactNode[]
  chosen: number
  /** Space before the first and after the last tab. */
  inset?: number
  style?: StyleProp<ViewStyle>
}

/** A row of tabs that scrolls where they don't fit, keeps the chosen one in view and fades where it goes on. */
export function TabStrip({ children, chosen, inset = spacing.sm, style }: Props) {
  const scroller = useRef<ScrollView>(null)
  const places = useRef<{ x: number; width: number }[]>([])
  // A ref, as it changes while scrolling: only the two flags below are state, so the strip renders
  // again just when a fade comes or goes.
  const measures = useRef({ width: 0, content: 0, offset: 0 })
  const [hasBefore, setHasBefore] = useState(false)
  const [hasAfter, setHasAfter] = useState(false)

  // Merges what one event knows into the rest. With a width of 300 and a content of 500, offset 0
  // gives a fade on the right only, offset 200 on the left only. The margin of 1 absorbs fractions
  // of a point at either end.
  function measure(change: Partial<typeof measures.current>) {
    Object.assign(measures.current, change)
    const { width, content, offset } = measures.current
    setHasBefore(offset > 1)
    setHasAfter(content - width - offset > 1)
  }

  function showChosen(animated: boolean) {
    const place = places.current[chosen]
    // Not laid out yet, as on the first run of the effect. `placeTab` calls again when the tab has
    // its place.
    if (!place) return
    // Centres the tab: at x = 400 and 100 wide in a strip of 300, it scrolls to 400 + 50 - 150 =
    // 300. For the first tabs the result would be negative, hence the 0.
    const x = Math.max(0, place.x + place.width / 2 - measures.current.width / 2)
    scroller.current?.scrollTo({ x, animated })
  }

  // Every tab's place is kept for later choices, but only the chosen one moves the strip, without
  // animation, as the user did nothing.
  function placeTab(index: number, { nativeEvent }: LayoutChangeEvent) {
    places.current[index] = nativeEvent.layout
    if (index === chosen) showChosen(false)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice moves the strip
  useEffect(() => showChosen(true), [chosen])

  return (
    <AppView style={[styles.strip, style]}>
      <AppScrollView
        ref={scroller}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        contentContainerStyle={{ paddingHorizontal: inset }}
        onLayout={({ nativeEvent }) => {
          // The width must be stored before `showChosen`, which reads it to find the middle.
          measure({ width: nativeEvent.layout.width })
          showChosen(false)
        }}
        onContentSizeChange={content => measure({ content })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
      >
        {children.map((tab, index) => (
          <AppView key={index} onLayout={event => placeTab(index, event)}>
            {tab}
          </AppView>
        ))}
      </AppScrollView>
      {hasBefore && <AppView style={[styles.fade, styles.before, fadeFrom('left')]} />}
      {hasAfter && <AppView style={[styles.fade, styles.after, fadeFrom('right')]} />}
    </AppView>
  )
}

/**
 * Runs from transparent white to the strip's white at `side`. The fades take no touches, so the
 * tabs under them can still be pressed.
 */
function fadeFrom(side: 'left' | 'right') {
  const gradient = `linear-gradient(to ${side}, #FFFFFF00, #FFFFFF)`
  // Each platform reads the name that it knows.
  return { experimental_backgroundImage: gradient, backgroundImage: gradient }
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingVertical: spacing.sm,
    borderRadius: radii.card,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  fade: { position: 'absolute', top: 0, bottom: 0, width: spacing.xxl, pointerEvents: 'none' },
  before: { left: 0 },
  after: { right: 0 },
})
