/*
 * Draws a table from plain column and row data. Each row becomes either a line or, if it carries
 * rows or a panel, a section whose head folds them away. Titles, lines and heads take their widths
 * from the same column weights and leave the same room for the fold arrow, which keeps the figures
 * under their titles. A context tells a table inside a panel that it stands in a section, so that
 * it indents as well.
 */
import { createContext, type ReactNode, use, useState } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppCollapsible } from './AppCollapsible'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

/**
 * weight is a share of the width, 1 if missing: weights 2, 1, 1 give the first column half of what
 * the gaps leave. Without align the first column stands left and the others right.
 */
export type FigureColumn = { title: string; weight?: number; align?: 'left' | 'center' | 'right' }

export type FigureRow = {
  label: string
  /** One for each column after the first, ready to be read. */
  figures?: (string | number | null | undefined)[]
  /**
   * Also gives a line the background of a section's head.
   */
  bold?: boolean
  /**
   * Used for plain lines only; on the head of a section a touch folds.
   */
  onPress?: () => void
  /** Makes the row the head of a section that folds these away. */
  rows?: FigureRow[]
  /** The same for a section that is more than rows. */
  panel?: ReactNode
}

type Props = {
  /** The first one holds the labels. */
  columns: FigureColumn[]
  /**
   * Sections go one level deep: the rows inside one are drawn as lines, without a look at rows or
   * panel of their own. A deeper table belongs in panel.
   */
  rows: FigureRow[]
  /** Whether sections start folded. */
  folded?: boolean
  /**
   * Stands in lines for a label or figure that is missing; heads leave such a place blank.
   */
  emptyFigure?: string
}

/** A table in a section of another one keeps its texts level with the head above. */
const InSection = createContext(false)

/** Figures line by line over periods; lines may be gathered in sections that fold. */
export function FigureTable({ columns, rows, folded = false, emptyFigure = '---' }: Props) {
  const isInSection = use(InSection)
  // A single section is enough to indent the titles and all plain lines, since its head begins
  // with the arrow's box and the columns would otherwise not meet.
  const indented = isInSection || rows.some(isSection)
  return (
    <AppView role="table">
      <Titles columns={columns} indented={indented} />
      {rows.map((row, index) =>
        isSection(row) ? (
          <Section key={index} columns={columns} row={row} folded={folded} empty={emptyFigure} />
        ) : (
          <Line key={index} columns={columns} row={row} empty={emptyFigure} indented={indented} />
        ),
      )}
    </AppView>
  )
}

function Titles({ columns, indented }: { columns: FigureColumn[]; indented: boolean }) {
  return (
    <AppView role="row" style={[styles.line, styles.header]}>
      {indented && <AppView style={styles.toggle} />}
      {columns.map((column, place) => (
        <AppText
          key={place}
          role="columnheader"
          size="note"
          boldOrLight="bold"
          style={[cellStyle(column, place), styles.title]}
        >
          {column.title}
        </AppText>
      ))}
    </AppView>
  )
}

/**
 * An empty list of rows still makes a section: a head with an arrow and nothing below it.
 */
function isSection({ rows, panel }: FigureRow) {
  return rows !== undefined || panel !== undefined
}

type SectionProps = { columns: FigureColumn[]; row: FigureRow; folded: boolean; empty: string }

function Section({ columns, row, folded, empty }: SectionProps) {
  // folded counts only at the first render; after that the section keeps its own state. As the
  // keys are indexes, that state belongs to the place in the table, not to the row's content.
  const [isFolded, setIsFolded] = useState(folded)
  return (
    <>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        aria-label={row.label}
        onPress={() => setIsFolded(!isFolded)}
        style={[styles.line, styles.head]}
      >
        <AppView style={[styles.toggle, styles.chevron]}>
          <AppMaterialIcon name={isFolded ? 'chevron-right' : 'chevron-down'} />
        </AppView>
        <HeadCells columns={columns} row={row} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>
        {row.rows?.map((line, index) => (
          <Line key={index} columns={columns} row={line} empty={empty} indented />
        ))}
        <InSection value>{row.panel}</InSection>
      </AppCollapsible>
    </>
  )
}

/** The label of a head runs on until the first figure. */
function HeadCells({ columns, row }: { columns: FigureColumn[]; row: FigureRow }) {
  const { label, figures = [] } = row
  // The result is -1 if there is no figure at all, and the label then takes every column.
  const first = figures.findIndex(figure => !isEmpty(figure))
  // figures[i] belongs to column i + 1. With four columns and figures [null, 5, 7], first is 1 and
  // taken is 2: the label covers columns 0 and 1, and columns 2 and 3 show 5 and 7.
  const taken = first < 0 ? columns.length : first + 1
  const weight = columns.slice(0, taken).reduce((sum, column) => sum + (column.weight ?? 1), 0)
  // The label also covers the gaps between the columns it takes, one fewer than the columns.
  // Counting them as its basis leaves the same width to share out as in a line, so the figures
  // after it stay in their columns.
  const place: TextStyle = { flexGrow: weight, flexShrink: 1, flexBasis: (taken - 1) * spacing.normal }
  return (
    <>
      <AppText role="cell" boldOrLight="bold" style={place}>
        {label}
      </AppText>
      {columns.slice(taken).map((column, index) => (
        <AppText key={index} role="cell" boldOrLight="bold" style={cellStyle(column, taken + index)}>
          {figures[taken + index - 1]}
        </AppText>
      ))}
    </>
  )
}

type LineProps = { columns: FigureColumn[]; row: FigureRow; empty: string; indented: boolean }

function Line({ columns, row, empty, indented }: LineProps) {
  const style = [styles.line, row.bold && styles.head]
  const cells: ReactNode = (
    <>
      {indented && <AppView style={styles.toggle} />}
      <Cells columns={columns} row={row} empty={empty} />
    </>
  )
  // Only a row with onPress becomes touchable; both forms share cells and style, so they look
  // alike.
  if (!row.onPress) {
    return (
      <AppView role="row" style={style}>
        {cells}
      </AppView>
    )
  }
  return (
    <AppTouchableOpacity role="row" onPress={row.onPress} style={style}>
      {cells}
    </AppTouchableOpacity>
  )
}

function Cells({ columns, row, empty }: { columns: FigureColumn[]; row: FigureRow; empty: string }) {
  return columns.map((column, place) => {
    // A list of figures shorter than the columns yields undefined here, which is shown as the
    // empty mark.
    const content = place === 0 ? row.label : row.figures?.[place - 1]
    return (
      <AppText
        key={place}
        role="cell"
        boldOrLight={row.bold ? 'bold' : undefined}
        style={cellStyle(column, place)}
      >
        {isEmpty(content) ? empty : content}
      </AppText>
    )
  })
}

/**
 * Zero is a figure and has to be shown, so a plain test for falsy values would not do.
 */
function isEmpty(content: string | number | null | undefined) {
  return content === undefined || content === null || content === ''
}

function cellStyle({ weight = 1, align }: FigureColumn, place: number) {
  return { flex: weight, textAlign: align ?? (place === 0 ? ('left' as const) : ('right' as const)) }
}

/**
 * The negative margins let the arrow's box of 30 count as only 20 in the height of a head. Its
 * width must stay that of the blank toggle in titles and lines, or the columns drift apart.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.normal,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
    borderBottomWidth: borders.thin,
    borderBottomColor: colors.borderGrey,
  },
  header: { backgroundColor: colors.clearBlue },
  title: { color: COLORS.labelTextColor },
  head: { backgroundColor: colors.rowBlue },
  toggle: { width: 30 },
  chevron: {
    height: 30,
    marginVertical: -5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
})
