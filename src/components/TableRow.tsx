import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { insideRing } from '#/theme/insideRing'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

export type TableColumn<Row> = {
  /** An element is a button for the whole table. */
  title: string | ReactElement
  /** In points. The last column takes what is left or gives way; only then the others do. */
  width?: number
  /** Without a `width`: the column's share of what is left, 1 unless given. */
  weight?: number
  align?: 'left' | 'center' | 'right'
  /** Text or a number is drawn as text of at most `lines` lines, anything else as it is. */
  cell: (row: Row, index: number) => ReactNode
  lines?: number
  bold?: boolean
  /** Makes the text a link of its own. */
  onPress?: (row: Row, index: number) => void
}

type Props<Row> = {
  columns: TableColumn<Row>[]
  row: Row
  index: number
  onPress?: (row: Row, index: number) => void
  /** Grows with its texts instead of cutting them. */
  growing?: boolean
  style?: StyleProp<ViewStyle>
}

/** One line of cells under the header that `columns` draw. */
export function TableRow<Row>({ columns, row, index, onPress, growing, style }: Props<Row>) {
  const cells = columns.map((column, place) => (
    <Cell
      column={growing ? { ...column, lines: 0 } : column}
      index={index}
      isLast={place === columns.length - 1}
      key={place}
      row={row}
    />
  ))
  const rowStyle = [styles.row, growing && styles.growing, style]
  if (!onPress) {
    return (
      <AppView role="row" style={rowStyle}>
        {cells}
      </AppView>
    )
  }
  return (
    <AppTouchableOpacity onPress={() => onPress(row, index)} role="row" style={[rowStyle, insideRing]}>
      {cells}
    </AppTouchableOpacity>
  )
}

type CellProps<Row> = { column: TableColumn<Row>; row: Row; index: number; isLast: boolean }

function Cell<Row>({ column, row, index, isLast }: CellProps<Row>) {
  const { align, bold, cell, lines = 2, onPress } = column
  const place = cellStyle(column, isLast)
  const content = cell(row, index)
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

/** The titles over the cells, aligned like them. */
export function TableHeader<Row>({ columns, style }: Pick<Props<Row>, 'columns' | 'style'>) {
  return (
    <AppView role="row" style={[styles.header, style]}>
      {columns.map((column, place) => {
        const { title, align } = column
        const cell = cellStyle(column, place === columns.length - 1)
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

/** What columns of fixed widths need together. */
export function widthOf(columns: TableColumn<never>[]) {
  return columns.reduce((sum, { width = 0 }) => sum + width, gap)
}

function cellStyle({ width, weight = 1 }: TableColumn<never>, isLast: boolean): TextStyle {
  // In the browser a long word would otherwise widen its cell and shift the rest of its row.
  if (width === undefined) return { flex: weight, minWidth: 0, paddingRight: isLast ? gap : spacing.sm }
  if (!isLast) return { flexShrink: 1, minWidth: 0, paddingRight: gap, width }
  return { flexGrow: 1, flexShrink: 1000, minWidth: Math.min(width, 100), paddingRight: gap, width }
}

const gap = 20

const boxes = StyleSheet.create({
  center: { alignItems: 'center' },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
})

const styles = StyleSheet.create({
  growing: { height: 'auto', minHeight: sizes.row, paddingVertical: spacing.sm },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.greyBorder,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    height: sizes.tableHeader,
    paddingLeft: gap,
  },
  link: { justifyContent: 'center', minHeight: sizes.touch },
  linkText: { color: colors.codeLink, textDecorationLine: 'underline' },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    height: sizes.row,
    paddingLeft: gap,
  },
  title: { color: COLORS.labelTextColor },
})
