import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { Table } from './Table'
import { type TableColumn, TableHeader, TableRow } from './TableRow'

type Props<Row> = {
  columns: TableColumn<Row>[]
  rows: Row[]
  /** Names a row's record, so that a press which waits for the drawing stays with it while other rows go. */
  rowKey?: (row: Row) => string
  onPressRow?: (row: Row, index: number) => void
  loading?: boolean
  errorString?: string
  retryPress?: () => void
  /** Pulling the table down starts over, as a retry does, unless this says otherwise. */
  onRefresh?: () => void
  more?: MoreRows
  emptyText?: string
  /** Lets columns of fixed widths run on beyond the edge instead of squeezing the last one. */
  scrollsHorizontally?: boolean
  /** Stands between the header and the rows, such as a line of totals. */
  summary?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  /** Rows grow with their texts instead of cutting them: for what can be read nowhere else. */
  growing?: boolean
  /** Draws rows that are more than a line of cells; they may differ in height. */
  renderRow?: (row: Row, index: number) => ReactElement
  style?: StyleProp<ViewStyle>
}

/** Rows of records under titles, drawn as they scroll in; it fills the box that its screen gives it. */
export function DataTable<Row>({ scrollsHorizontally, summary, headerStyle, style, ...table }: Props<Row>) {
  const { columns, rows, loading, errorString } = table
  const body = <TableBody {...table} />
  // What stands in for missing rows stays in the middle of the box, so that only the header runs on.
  const isBelow = rows.length === 0 || loading || !!errorString
  return (
    <Table
      below={isBelow && body}
      columns={columns}
      fills={!isBelow}
      scrollsHorizontally={scrollsHorizontally}
      style={[styles.table, style]}
    >
      <TableHeader columns={columns} style={headerStyle} />
      {summary}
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
  growing,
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
            <TableRow columns={columns} growing={growing} index={index} onPress={onPressRow} row={item} />
          )
        }
        windowSize={5}
        {...(!renderRow && !growing && evenRows)}
      />
    </AppViewWithErrorAndLoading>
  )
}

/** Rows of one height need no box around each to be measured in, and the next ones can come in larger steps. */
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
    // Little, so that the shortest box still shows the whole line.
    paddingVertical: spacing.sm,
    textAlign: 'center',
  },
  table: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1, overflow: 'hidden' },
})
