import { type ReactNode, useEffect, useRef } from 'react'
import { type LayoutRectangle, type ScrollView, StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { colors, radii, spacing } from '#/theme/tokens'
import { useIsRenderingDeferred } from './renderingDeferred'

type Props = {
  /** One React element per tab. */
  children: ReactNode[]
  chosen: number
  /** Space before the first and after the last tab. */
  inset?: number
}

/** Tab bar that scrolls horizontally if the tabs don't fit. Scrolls to a newly selected tab. */
export function TabStrip(props: Props) {
  return useIsRenderingDeferred() ? null : <Strip {...props} />
}

function Strip({ children, chosen, inset = spacing.sm }: Props) {
  const scroller = useRef<ScrollView>(null)
  const width = useRef(0)
  const places = useRef<LayoutRectangle[]>([])

  const showChosen = (animated: boolean) => {
    const place = places.current[chosen]
    if (!place) return
    const x = Math.max(0, place.x + place.width / 2 - width.current / 2)
    scroller.current?.scrollTo({ x, animated })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll only when the selection changes
  useEffect(() => showChosen(true), [chosen])

  return (
    <HorizontalScroll
      contentContainerStyle={{ paddingHorizontal: inset }}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
        showChosen(false)
      }}
      ref={scroller}
      role="tablist"
      // Clicking a partly hidden tab reveals it and the next one, so no scroll bar is needed.
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {children.map((tab, index) => (
        <AppView
          key={index}
          onLayout={({ nativeEvent }) => {
            places.current[index] = nativeEvent.layout
            if (index === chosen) showChosen(false)
          }}
        >
          {tab}
        </AppView>
      ))}
    </HorizontalScroll>
  )
}

const styles = StyleSheet.create({
  strip: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    overflow: 'hidden',
    paddingVertical: spacing.sm,
  },
})
