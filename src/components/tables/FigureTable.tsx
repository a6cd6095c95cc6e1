import { createContext, type ReactNode, use, useState } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { FoldMark } from '#/components/layout/CollapseIcon'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { insideRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { Table, useColumnWidths, useRoomForNumbers } from './Table'

export type FigureColumn = { title: string; weight?: number; align?: 'left' | 'center' | 'right' }

export type FigureRow = {
  label: string
  /** One for each column after the first, ready to be read. */
  figures?: (string | number | null | undefined)[]
  bold?: boolean
  onPress?: () => void
  /** Makes the row the head of a section that folds these away. */
  rows?: FigureRow[]
  /** The same for a section that is more than rows. */
  panel?: ReactNode
}

type Props = {
  /** The first one holds the labels. */
  columns: FigureColumn[]
  rows: FigureRow[]
  /** Whether sections start folded. */
  folded?: boolean
  emptyFigure?: string
  /** The rows scroll under the titles, which stay. */
  scrolls?: boolean
}

const TOGGLE = 30
const INDENT = TOGGLE + spacing.normal

/** A table in a section of another one keeps its texts level with the head above. */
const InSection = createContext(false)

/** Figures line by line over periods; lines may be gathered in sections that fold. */
export function FigureTable({ columns, rows, folded = false, emptyFigure = '---', scrolls }: Props) {
  const isInSection = use(InSection)
  const indented = isInSection || rows.some(isSection)
  const margins = (columns.length + 1) * spacing.normal + (indented ? INDENT : 0)
  const lines = rows.map((row, index) =>
    isSection(row) ? (
      <Section columns={columns} empty={emptyFigure} folded={folded} key={index} row={row} />
    ) : (
      <Line columns={columns} empty={emptyFigure} indented={indented} key={index} row={row} />
    ),
  )
  return (
    <Table columns={columns} margins={margins} style={scrolls && styles.shrinking}>
      <Titles columns={columns} indented={indented} />
      {scrolls ? <AppScrollView>{lines}</AppScrollView> : lines}
    </Table>
  )
}

function Titles({ columns, indented }: { columns: FigureColumn[]; indented: boolean }) {
  const widths = useColumnWidths()
  return (
    <AppView role="row" style={[styles.line, styles.header]}>
      {indented && <AppView style={styles.toggle} />}
      {columns.map((column, place) => (
        <AppText
          boldOrLight="bold"
          key={place}
          role="columnheader"
          size="note"
          style={[cellStyle(column, place, widths), styles.title]}
        >
          {column.title}
        </AppText>
      ))}
    </AppView>
  )
}

function isSection({ rows, panel }: FigureRow) {
  return rows !== undefined || panel !== undefined
}

type SectionProps = { columns: FigureColumn[]; row: FigureRow; folded: boolean; empty: string }

function Section({ columns, row, folded, empty }: SectionProps) {
  const [isFolded, setIsFolded] = useState(folded)
  return (
    <>
      <WideCell>
        <AppTouchableOpacity
          accessibilityLabel={row.label}
          aria-expanded={!isFolded}
          onPress={() => setIsFolded(!isFolded)}
          style={[styles.line, styles.head, insideRing]}
        >
          <AppView style={styles.mark}>
            <FoldMark icon={isFolded ? 'chevron-right' : 'chevron-down'} />
          </AppView>
          <HeadTexts columns={columns} row={row} />
        </AppTouchableOpacity>
      </WideCell>
      <AppCollapsible collapsed={isFolded}>
        {row.rows?.map((line, index) => (
          <Line columns={columns} empty={empty} indented key={index} row={line} />
        ))}
        {row.panel && (
          <WideCell>
            <InSection value>{row.panel}</InSection>
          </WideCell>
        )}
      </AppCollapsible>
    </>
  )
}

/** A row with one cell across all columns. */
function WideCell({ children }: { children: ReactNode }) {
  return (
    <AppView role="row">
      <AppView role="cell">{children}</AppView>
    </AppView>
  )
}

/** The label of a head runs on until the first figure. */
function HeadTexts({ columns, row }: { columns: FigureColumn[]; row: FigureRow }) {
  const { label, figures = [] } = row
  const first = figures.findIndex(figure => !isEmpty(figure))
  const taken = first < 0 ? columns.length : first + 1
  const widths = useColumnWidths()
  useRoomForNumbers(columns.map((_, place) => figures[place - 1]))
  const weight = columns.slice(0, taken).reduce((sum, column) => sum + (column.weight ?? 1), 0)
  const place: TextStyle = { flexBasis: (taken - 1) * spacing.normal, flexGrow: weight, flexShrink: 1 }
  return (
    <>
      <AppText boldOrLight="bold" style={place}>
        {label}
      </AppText>
      {columns.slice(taken).map((column, index) => (
        <AppText boldOrLight="bold" key={index} style={cellStyle(column, taken + index, widths)}>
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
      <Cells columns={columns} empty={empty} row={row} />
    </>
  )
  if (!row.onPress) {
    return (
      <AppView role="row" style={style}>
        {cells}
      </AppView>
    )
  }
  return (
    <AppTouchableOpacity onPress={row.onPress} role="row" style={[style, insideRing]}>
      {cells}
    </AppTouchableOpacity>
  )
}

function Cells({ columns, row, empty }: { columns: FigureColumn[]; row: FigureRow; empty: string }) {
  const contents = columns.map((_, place) => (place === 0 ? row.label : row.figures?.[place - 1]))
  const widths = useColumnWidths()
  useRoomForNumbers(contents)
  return columns.map((column, place) => {
    const content = contents[place]
    return (
      <AppText
        boldOrLight={row.bold ? 'bold' : undefined}
        key={place}
        role="cell"
        style={cellStyle(column, place, widths)}
      >
        {isEmpty(content) ? empty : content}
      </AppText>
    )
  })
}

function isEmpty(content: string | number | null | undefined) {
  return content === undefined || content === null || content === ''
}

function cellStyle({ weight = 1, align }: FigureColumn, place: number, widths?: number[]): TextStyle {
  const textAlign = align ?? (place === 0 ? 'left' : 'right')
  return widths ? { flexShrink: 0, textAlign, width: widths[place] } : { flex: weight, textAlign }
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.rowBlue },
  header: { backgroundColor: colors.clearBlue },
  line: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.normal,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  // Does not make its line higher than the others.
  mark: { marginVertical: -spacing.sm },
  shrinking: { flexShrink: 1 },
  title: { color: COLORS.labelTextColor },
  toggle: { width: TOGGLE },
})
