import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { scrollBarSpace } from '#/platform/views/styles'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { Table } from './Table'
import { type TableColumn, TableHeader, TableRow } from './TableRow'

type Props<Row> = {
  columns: TableColumn<Row>[]
  rows: Row[]
  /**
   * Returns a unique key for a row. Without `rowKey`, a tap could affect the wrong row while search results
   * change.
   */
  rowKey?: (row: Row) => string
  onPressRow?: (row: Row, index: number) => void
  loading?: boolean
  errorString?: string
  retryPress?: () => void
  /** Called by pull-to-refresh. Defaults to `retryPress`. */
  onRefresh?: () => void
  more?: MoreRows
  emptyText?: string
  /**
   * If true, the table scrolls horizontally when its fixed-width columns don't fit. By default, columns get
   * narrower instead.
   */
  scrollsHorizontally?: boolean
  /** Element between the header and the rows, such as a row of totals. */
  summary?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  /** If true, rows grow with their text instead of truncating it. */
  showsFullText?: boolean
  /** Renders a custom row. Custom rows can differ in height. */
  renderRow?: (row: Row, index: number) => ReactElement
  style?: StyleProp<ViewStyle>
}

/** Scrolling table that fills its parent. Only renders the rows near the visible area. */
export function DataTable<Row>({ scrollsHorizontally, summary, headerStyle, style, ...table }: Props<Row>) {
  const { columns, rows, loading, errorString } = table
  const body = <TableBody {...table} />
  // Show spinners, errors and the empty-table message below the scrolling part, so that they don't scroll
  // sideways with the columns.
  const isBelow = rows.length === 0 || loading || !!errorString
  return (
    <Table
      below={isBelow && body}
      columns={columns}
      fills={!isBelow}
      scrollsHorizontally={scrollsHorizontally}
      style={[styles.table, style]}
    >
      <TableHeader columns={columns} style={[scrollBarSpace().header, headerStyle]} />
      {summary && <AppView style={scrollBarSpace().header}>{summary}</AppView>}
      {!isBelow && body}
    </Table>
  )
}

function TableBody<Row>({
  columns,
  rows,
  rowKey,
  onPressRow,
  loading,
  errorString,
  retryPress,
  onRefresh = retryPress,
  more,
  emptyText = translate('no_data'),
  showsFullText,
  renderRow,
}: Props<Row>) {
  return (
    <AppViewWithErrorAndLoading
      errorString={errorString}
      loading={loading}
      retryPress={retryPress}
      style={styles.body}
      styleError={styles.body}
      styleLoading={styles.body}
    >
      <AppFlatList
        contentContainerStyle={rows.length === 0 && styles.empty}
        data={rows}
        keyExtractor={(row, index) => rowKey?.(row) ?? String(index)}
        ListEmptyComponent={<AppText style={styles.emptyText}>{emptyText}</AppText>}
        more={more}
        onRefresh={onRefresh}
        renderItem={({ item, index }) =>
          renderRow ? (
            renderRow(item, index)
          ) : (
            <TableRow
              columns={columns}
              showsFullText={showsFullText}
              index={index}
              onPress={onPressRow}
              row={item}
            />
          )
        }
        style={scrollBarSpace().rows}
        windowSize={5}
        {...(!renderRow && !showsFullText && evenRows)}
      />
    </AppViewWithErrorAndLoading>
  )
}

/**
 * Extra `FlatList` props for rows that all have the same height. The list then doesn't need to measure them.
 */
const evenRows = {
  CellRendererComponent: ({ children }: { children: ReactNode }) => children,
  getItemLayout: (_: unknown, index: number) => ({ length: sizes.row, offset: sizes.row * index, index }),
  updateCellsBatchingPeriod: 150,
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  empty: { flexGrow: 1, justifyContent: 'center' },
  emptyText: {
    color: COLORS.labelTextColor,
    paddingHorizontal: spacing.lg,
    // Small padding, so that the message also fits into a small table.
    paddingVertical: spacing.sm,
    textAlign: 'center',
  },
  table: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1, overflow: 'hidden' },
})
