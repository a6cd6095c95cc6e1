import { createContext, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { useIsRenderingDeferred } from '#/components/tabs/renderingDeferred'
import { showsHorizontalScrollBars } from '#/platform/views/styles'
import { textScale } from '#/theme/textScale'
import { type ColumnShare, columnWidths, measureNumbers, sum } from './columnWidths'

/** Left padding of a table row. */
export const TABLE_INDENT = 20

type Props = {
  columns: ColumnShare[]
  /** The table's header and rows. */
  children: ReactNode
  /** Element below the rows, such as an error message. It never scrolls horizontally. */
  below?: ReactNode
  /**
   * If true, the table scrolls horizontally when the columns don't fit. By default, the columns get narrower
   * instead.
   */
  scrollsHorizontally?: boolean
  /** If true, the area for the rows fills the table's height. With few rows, part of the area stays empty. */
  fills?: boolean
  /** Total width of a row's padding and the gaps between its cells. */
  margins?: number
  label?: string
  style?: StyleProp<ViewStyle>
}

const Widths = createContext<number[] | undefined>(undefined)
const ReportNumberWidths = createContext<(needs: number[]) => void>(() => {})

/**
 * Base component for tables. Columns get wider if their numbers would be wrapped or truncated. If necessary,
 * the table then scrolls horizontally.
 */
export function Table(props: Props) {
  const { columns, children, below, scrollsHorizontally, fills, margins = TABLE_INDENT, label, style } = props
  const known = useRef({ box: 0, shape: '', needs: columns.map(() => 0) })
  const [box, setBox] = useState(0)
  const shape = columns.map(({ width, weight }) => `${width}/${weight}`).join()
  const [fit, setFit] = useState<{ widths: number[]; overflows: boolean }>()

  // Sets the state only if the column widths have changed, to avoid unnecessary renders.
  const updateWidths = () => {
    const room = known.current.box - margins
    if (room <= 0) return
    const widths = columnWidths(columns, known.current.needs, room, scrollsHorizontally)
    const next = widths && { widths, overflows: sum(widths) > room }
    setFit(last => (JSON.stringify(last) === JSON.stringify(next) ? last : next))
  }
  const reportNumberWidths = (needs: number[]) => {
    const had = known.current.shape === shape ? known.current.needs : []
    if (needs.every((need, place) => need <= (had[place] ?? -1))) return
    known.current.shape = shape
    known.current.needs = needs.map((need, place) => Math.max(need, had[place] ?? 0))
    updateWidths()
  }

  if (useIsRenderingDeferred()) return null
  const widths = fit?.widths.length === columns.length ? fit.widths : undefined
  const whole = margins + sum(widths ?? columns.map(({ width = 0 }) => width))
  const overflows = scrollsHorizontally || fit?.overflows
  // On Windows, the vertical scroll bar narrows the rows. If the columns only overflow because of that, don't
  // scroll horizontally, which would move the vertical scroll bar out of view.
  const fits = whole <= box && columns.every(({ width }) => width !== undefined)
  const isWide = overflows && !fits
  return (
    <AppView
      aria-label={label}
      onLayout={({ nativeEvent }) => {
        known.current.box = nativeEvent.layout.width
        setBox(nativeEvent.layout.width)
        updateWidths()
      }}
      role="table"
      style={style}
    >
      <ReportNumberWidths value={reportNumberWidths}>
        <Widths value={widths}>
          {/* If `fills` is true, add the horizontal scroll view from the start. Adding it later would scroll
              the rows back to the top. */}
          {overflows || fills ? (
            <HorizontalScroll
              contentContainerStyle={isWide ? styles.wide : styles.snug}
              // While `below` replaces the rows, a scroll bar would appear between the header and `below`.
              showsHorizontalScrollIndicator={!below && showsHorizontalScrollBars}
              style={fills ? styles.fills : styles.shrinks}
            >
              <AppView
                style={isWide ? [styles.wide, widths ? { width: whole } : { minWidth: whole }] : styles.snug}
              >
                {children}
              </AppView>
            </HorizontalScroll>
          ) : (
            children
          )}
        </Widths>
      </ReportNumberWidths>
      {below}
    </AppView>
  )
}

/** Returns the column widths if the table had to adjust them to long numbers, otherwise undefined. */
export const useColumnWidths = () => use(Widths)

/** Reports how wide the numbers in a row are, so that the table can make its columns wide enough. */
export function useReportNumberWidths(contents: ReactNode[], paddings: number[] = []) {
  const ask = use(ReportNumberWidths)
  const scale = textScale()
  const needs = contents.map((content, place) => {
    const width = measureNumbers(content)
    return width && Math.ceil(width * scale) + (paddings[place] ?? 0)
  })
  useLayoutEffect(() => ask(needs), [ask, needs])
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  shrinks: { flexShrink: 1 },
  snug: { width: '100%' },
  wide: { flexGrow: 1 },
})
