import { createContext, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react'
import { PixelRatio, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { useDrawingWaits } from '#/components/tabs/renderingDeferred'
import { type ColumnShare, columnWidths, sum, widthOfNumbers } from './columnWidths'

/** Where a line of cells begins. */
export const TABLE_INDENT = 20

type Props = {
  columns: ColumnShare[]
  /** The header and the rows. */
  children: ReactNode
  /** Stands under them and never runs on sideways: what is shown in place of rows. */
  below?: ReactNode
  /** Lets columns of fixed widths run on beyond the edge instead of squeezing the last one. */
  scrollsHorizontally?: boolean
  /** The rows take the table's height. */
  fills?: boolean
  /** The points of a line that belong to no column. */
  margins?: number
  label?: string
  style?: StyleProp<ViewStyle>
}

const Widths = createContext<number[] | undefined>(undefined)
const Ask = createContext<(needs: number[]) => void>(() => {})

/** The frame of every table. No number in it is broken or cut: its column widens, and then the table scrolls. */
export function Table(props: Props) {
  const { columns, children, below, scrollsHorizontally, fills, margins = TABLE_INDENT, label, style } = props
  const known = useRef({ box: 0, shape: '', needs: columns.map(() => 0) })
  const shape = columns.map(({ width, weight }) => `${width}/${weight}`).join()
  const [fit, setFit] = useState<{ widths: number[]; runsOn: boolean }>()

  // Most tables are wide enough, and are not drawn again for this.
  const refit = () => {
    const room = known.current.box - margins
    if (room <= 0) return
    const widths = columnWidths(columns, known.current.needs, room, scrollsHorizontally)
    const next = widths && { widths, runsOn: sum(widths) > room }
    setFit(last => (JSON.stringify(last) === JSON.stringify(next) ? last : next))
  }
  const ask = (needs: number[]) => {
    const had = known.current.shape === shape ? known.current.needs : []
    if (needs.every((need, place) => need <= (had[place] ?? -1))) return
    known.current.shape = shape
    known.current.needs = needs.map((need, place) => Math.max(need, had[place] ?? 0))
    refit()
  }

  if (useDrawingWaits()) return null
  const widths = fit?.widths.length === columns.length ? fit.widths : undefined
  const whole = margins + sum(widths ?? columns.map(({ width = 0 }) => width))
  const runsOn = scrollsHorizontally || fit?.runsOn
  return (
    <AppView
      aria-label={label}
      onLayout={({ nativeEvent }) => {
        known.current.box = nativeEvent.layout.width
        refit()
      }}
      role="table"
      style={style}
    >
      <Ask value={ask}>
        <Widths value={widths}>
          {/* Rows that scroll stand in it from the start: moved there by a late number, they would begin at the top. */}
          {runsOn || fills ? (
            <SidewaysScroll
              contentContainerStyle={runsOn ? styles.wide : styles.snug}
              style={fills ? styles.fills : styles.shrinks}
            >
              <AppView
                style={runsOn ? [styles.wide, widths ? { width: whole } : { minWidth: whole }] : styles.snug}
              >
                {children}
              </AppView>
            </SidewaysScroll>
          ) : (
            children
          )}
        </Widths>
      </Ask>
      {below}
    </AppView>
  )
}

/** The widths of the columns, where the table had to change the declared ones. */
export const useColumnWidths = () => use(Widths)

/** Asks the table for the room that the numbers of a row need, with so much padding in each column. */
export function useRoomForNumbers(contents: ReactNode[], paddings: number[] = []) {
  const ask = use(Ask)
  const scale = PixelRatio.getFontScale()
  const needs = contents.map((content, place) => {
    const width = widthOfNumbers(content)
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
