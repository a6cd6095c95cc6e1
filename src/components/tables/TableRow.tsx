import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { isolatedLayout } from '#/platform/views/styles'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { TABLE_INDENT, useColumnWidths, useReportNumberWidths } from './Table'

export type TableColumn<Row> = {
  /** Text of the header cell, or an element such as a button. */
  title: string | ReactElement
  /** Preferred width in points. The column can get wider or narrower, so that the row fits the table. */
  width?: number
  /** Share of the remaining width, if the column has no `width`. Defaults to 1. */
  weight?: number
  align?: 'left' | 'center' | 'right'
  /**
   * Returns the cell's content. Text and numbers are truncated after `lines` lines. Elements are rendered as
   * they are.
   */
  cell: (row: Row, index: number) => ReactNode
  lines?: number
  bold?: boolean
  /** Makes the cell's text a link. */
  onPress?: (row: Row, index: number) => void
}

type Props<Row> = {
  columns: TableColumn<Row>[]
  row: Row
  index: number
  onPress?: (row: Row, index: number) => void
  /** If true, the row grows with its text instead of truncating it. */
  showsFullText?: boolean
  style?: StyleProp<ViewStyle>
}

/** Table row with one cell per column. */
export function TableRow<Row>({ columns, row, index, onPress, showsFullText, style }: Props<Row>) {
  const last = columns.length - 1
  const contents = columns.map(({ cell }) => cell(row, index))
  const widths = useColumnWidths()
  useReportNumberWidths(
    contents,
    columns.map((column, place) => paddingOf(column, place === last)),
  )
  const cells = columns.map((column, place) => (
    <Cell
      column={showsFullText ? { ...column, lines: 0 } : column}
      content={contents[place]}
      index={index}
      place={cellStyle(column, columns, widths?.[place])}
      key={place}
      row={row}
    />
  ))
  const rowStyle = [styles.row, showsFullText ? styles.growing : styles.even, style]
  if (!onPress) {
    return (
      <AppView role="row" style={rowStyle}>
        {cells}
      </AppView>
    )
  }
  return (
    <AppTouchableOpacity onPress={() => onPress(row, index)} role="row" style={[rowStyle, innerFocusRing]}>
      {cells}
    </AppTouchableOpacity>
  )
}

type CellProps<Row> = {
  column: TableColumn<Row>
  row: Row
  index: number
  content: ReactNode
  place: TextStyle
}

function Cell<Row>({ column, row, index, content, place }: CellProps<Row>) {
  const { align, bold, lines = 2, onPress } = column
  if (typeof content !== 'string' && typeof content !== 'number') {
    return (
      <AppView role="cell" style={[place, align && boxes[align]]}>
        {content}
      </AppView>
    )
  }
  if (!onPress || content === '') {
    return (
      <AppText
        boldOrLight={bold ? 'bold' : undefined}
        numberOfLines={lines}
        role="cell"
        style={[place, { textAlign: align }]}
      >
        {content}
      </AppText>
    )
  }
  return (
    <AppView role="cell" style={[place, boxes[align ?? 'left']]}>
      <AppTouchableOpacity onPress={() => onPress(row, index)} role="link" style={styles.link}>
        <AppText numberOfLines={lines} style={styles.linkText}>
          {content}
        </AppText>
      </AppTouchableOpacity>
    </AppView>
  )
}

/** Header row. Each title is aligned like the cells below. */
export function TableHeader<Row>({ columns, style }: Pick<Props<Row>, 'columns' | 'style'>) {
  const widths = useColumnWidths()
  return (
    <AppView role="row" style={[styles.header, style]}>
      {columns.map((column, place) => {
        const { title, align } = column
        const cell = cellStyle(column, columns, widths?.[place])
        return typeof title === 'string' ? (
          <AppText
            boldOrLight="bold"
            key={place}
            numberOfLines={2}
            role="columnheader"
            size="note"
            style={[cell, styles.title, { textAlign: align }]}
          >
            {title}
          </AppText>
        ) : (
          <AppView key={place} role="columnheader" style={[cell, align && boxes[align]]}>
            {title}
          </AppView>
        )
      })}
    </AppView>
  )
}

function paddingOf({ width }: TableColumn<never>, isLast: boolean) {
  return width === undefined && !isLast ? spacing.sm : gap
}

function cellStyle<Row>(column: TableColumn<Row>, columns: TableColumn<Row>[], fitted?: number): TextStyle {
  const { width, weight = 1 } = column
  const isLast = column === columns.at(-1)
  const paddingRight = paddingOf(column, isLast)
  if (fitted !== undefined) return { flexShrink: 0, paddingRight, width: fitted }
  // `minWidth: 0` keeps a long word from widening its cell in the browser.
  if (width === undefined) return { flex: weight, minWidth: 0, paddingRight }
  const allFixed = columns.every(other => other.width !== undefined)
  const flexGrow = allFixed ? width : Number(isLast)
  if (!isLast) return { flexGrow, flexShrink: 1, minWidth: 0, paddingRight, width }
  return { flexGrow, flexShrink: 1000, minWidth: Math.min(width, 100), paddingRight, width }
}

const gap = 20

const boxes = StyleSheet.create({
  center: { alignItems: 'center' },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
})

const styles = StyleSheet.create({
  even: isolatedLayout,
  growing: { height: 'auto', minHeight: sizes.row, paddingVertical: spacing.sm },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.greyBorder,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    height: sizes.tableHeader,
    paddingLeft: TABLE_INDENT,
  },
  link: { justifyContent: 'center', minHeight: sizes.touch },
  linkText: { color: colors.codeLink, textDecorationLine: 'underline' },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    height: sizes.row,
    paddingLeft: TABLE_INDENT,
  },
  title: { color: COLORS.labelTextColor },
})
