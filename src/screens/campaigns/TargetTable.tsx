/*
 * Lays out a campaign's sales targets as a bordered table whose header stays put while the rows
 * scroll below it. One `columns` list feeds the table, the header and the rows, so a column is
 * added or changed in a single place. With no targets, the scroll area shows the no-data view
 * instead of rows.
 */
import { StyleSheet } from 'react-native'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { borders, colors, radii } from '#/theme/tokens'
import { parseNumber } from '#/utils/numbers'
import type { CampaignItemAllocation } from './campaignTypes'

const columns: TableColumn<CampaignItemAllocation>[] = [
  { title: 'STT', weight: 0.5, cell: (_, index) => index + 1 },
  { title: 'Tên chỉ tiêu', weight: 2, cell: row => row.itemName || '---' },
  { title: 'Đơn vị tính', weight: 2, cell: row => row.unitName || '---' },
  {
    title: 'Giá trị kế hoạch',
    weight: 2,
    align: 'right',
    // Any falsy result of `parseNumber` turns into dashes, as do an empty name and an empty unit
    // in the columns above.
    cell: row => parseNumber(row.entrustValue) || '---',
  },
]

/** Table of the sales targets of the whole campaign. */
export function TargetTable({ targets }: { targets: CampaignItemAllocation[] }) {
  return (
    <Table columns={columns} style={styles.table}>
      <TableHeader columns={columns} />
      <AppScrollView style={styles.rows}>
        {targets.map((target, index) => (
          <TableRow columns={columns} index={index} key={index} row={target} style={styles.row} />
        ))}
        <AppViewWithErrorAndLoading isNodata={targets.length === 0} />
      </AppScrollView>
    </Table>
  )
}

/**
 * 130 / 50 gives 2.6 rows, so change both heights together.
 */
const styles = StyleSheet.create({
  // Two and a half rows are visible, so that users notice that the table scrolls.
  row: { height: 50 },
  rows: { maxHeight: 130 },
  table: {
    borderColor: colors.borderGrey,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    overflow: 'hidden',
    width: '80%',
  },
})
