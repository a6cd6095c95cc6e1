import { createContext, type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { CollapseIcon } from '#/components/layout/CollapseIcon'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { scrollBarSpace } from '#/platform/views/styles'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { Table, useColumnWidths, useReportNumberWidths } from './Table'

export type FigureColumn = { title: string; weight?: number; align?: 'left' | 'center' | 'right' }

export type FigureRow = {
  label: string
  /** Formatted values, one for each column after the first. */
  figures?: (string | number | null | undefined)[]
  bold?: boolean
  onPress?: () => void
  /** If set, this row is the header of a collapsible section that contains `rows`. */
  rows?: FigureRow[]
  /** If set, this row is the header of a collapsible section that contains `panel`. */
  panel?: ReactNode
}

type Props = {
  /** The first column contains the row labels. */
  columns: FigureColumn[]
  rows: FigureRow[]
  /** Whether sections are initially collapsed. */
  startsCollapsed?: boolean
  emptyFigure?: string
  /** If true, the rows scroll below a fixed header. */
  scrolls?: boolean
}

const TOGGLE = 30
const INDENT = TOGGLE + spacing.normal

/**
 * True for a table inside a section of another table. The inner table aligns its labels with the section's
 * header.
 */
const InSection = createContext(false)

/** Table of figures with a label at the start of each row. Rows can be grouped in collapsible sections. */
export function FigureTable({ columns, rows, startsCollapsed = false, emptyFigure = '---', scrolls }: Props) {
  const isInSection = use(InSection)
  const indented = isInSection || rows.some(isSection)
  const margins = (columns.length + 1) * spacing.normal + (indented ? INDENT : 0)
  const lines = rows.map((row, index) =>
    isSection(row) ? (
      <Section columns={columns} empty={emptyFigure} folded={startsCollapsed} key={index} row={row} />
    ) : (
      <Line columns={columns} empty={emptyFigure} indented={indented} key={index} row={row} />
    ),
  )
  return (
    <Table columns={columns} margins={margins} style={scrolls && styles.shrinking}>
      <Titles columns={columns} indented={indented} style={scrolls && scrollBarSpace().header} />
      {scrolls ? <AppScrollView style={scrollBarSpace().rows}>{lines}</AppScrollView> : lines}
    </Table>
  )
}

type TitlesProps = { columns: FigureColumn[]; indented: boolean; style: StyleProp<ViewStyle> }

function Titles({ columns, indented, style }: TitlesProps) {
  const widths = useColumnWidths()
  return (
    <AppView role="row" style={[styles.line, styles.header, style]}>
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
      <FullWidthCell>
        <AppTouchableOpacity
          accessibilityLabel={row.label}
          aria-expanded={!isFolded}
          onPress={() => setIsFolded(!isFolded)}
          style={[styles.line, styles.head, innerFocusRing]}
        >
          <AppView style={styles.mark}>
            <CollapseIcon icon={isFolded ? 'chevron-right' : 'chevron-down'} />
          </AppView>
          <SectionHeaderCells columns={columns} row={row} />
        </AppTouchableOpacity>
      </FullWidthCell>
      <AppCollapsible collapsed={isFolded}>
        {row.rows?.map((line, index) => (
          <Line columns={columns} empty={empty} indented key={index} row={line} />
        ))}
        {row.panel && (
          <FullWidthCell>
            <InSection value>{row.panel}</InSection>
          </FullWidthCell>
        )}
      </AppCollapsible>
    </>
  )
}

/** Row with a single cell that spans all columns. */
function FullWidthCell({ children }: { children: ReactNode }) {
  return (
    <AppView role="row">
      <AppView role="cell">{children}</AppView>
    </AppView>
  )
}

/** Cells of a section header. The label spans the empty columns before the first value. */
function SectionHeaderCells({ columns, row }: { columns: FigureColumn[]; row: FigureRow }) {
  const { label, figures = [] } = row
  const first = figures.findIndex(figure => !isEmpty(figure))
  const taken = first < 0 ? columns.length : first + 1
  const widths = useColumnWidths()
  useReportNumberWidths(columns.map((_, place) => figures[place - 1]))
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
    <AppTouchableOpacity onPress={row.onPress} role="row" style={[style, innerFocusRing]}>
      {cells}
    </AppTouchableOpacity>
  )
}

function Cells({ columns, row, empty }: { columns: FigureColumn[]; row: FigureRow; empty: string }) {
  const contents = columns.map((_, place) => (place === 0 ? row.label : row.figures?.[place - 1]))
  const widths = useColumnWidths()
  useReportNumberWidths(contents)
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
  // Without this, the collapse icon would make the section header taller.
  mark: { marginVertical: -spacing.sm },
  shrinking: { flexShrink: 1 },
  title: { color: COLORS.labelTextColor },
  toggle: { width: TOGGLE },
})
