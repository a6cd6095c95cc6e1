/*
 * Builds the column definitions for the table of sales targets and, from those, the ones for its
 * totals row. `allocationColumns` puts a row number first, then four identifying columns, then the
 * values; `totalsColumns` relies on that order.
 */
import type { TableColumn } from '#/components/tables/TableRow'
import { parseNumber } from '#/utils/numbers'
import type { AllocationQuery, CampaignAllocationRow, CampaignItemHeader } from './campaignTypes'

type Column = TableColumn<CampaignAllocationRow>

/** Columns that identify a row. Key `2` is for the table of branches, key `3` for the table of RMs. */
const names = {
  2: [
    ['Mã CN cấp 2', 'branchCode'],
    ['Tên Chi nhánh cấp 2', 'branchName'],
    ['Tên Chi nhánh cấp 1', 'parentBranchName'],
    ['Vùng', 'region'],
  ],
  3: [
    ['Mã RM', 'rmCode'],
    ['Tên RM', 'rmName'],
    ['Mã chi nhánh cấp 2', 'branchCode'],
    ['Tên chi nhánh cấp 2', 'branchName'],
  ],
} as const

/**
 * 1 + 4 = 5 for both tables, because both lists in `names` have four entries. Keep them equally
 * long.
 */
const FIRST_VALUE = 1 + names[2].length

/** Returns the columns for the table of sales targets. `type` is 2 for branches and 3 for RMs. */
export function allocationColumns(
  type: AllocationQuery['type'],
  headers: CampaignItemHeader[],
  rows: CampaignAllocationRow[],
): Column[] {
  const [first, ...widths] = headers.length === 1 ? [110, 200, 260, 260, 200] : [60, 150, 220, 220, 150]
  // The longest row counts too: two headers and a row with three values give three value columns,
  // the third untitled.
  const count = Math.max(headers.length, ...rows.map(({ value }) => value.length))
  return [
    { title: 'STT', width: first, cell: (_, index) => index + 1 },
    ...names[type].map(
      ([title, field], index): Column => ({ title, width: widths[index], cell: row => row[field] || '---' }),
    ),
    ...Array.from({ length: count }, (_, index): Column => {
      const header = headers[index]
      return {
        title: header ? `${header.itemName} (${header.unitName})` : '',
        width: 250,
        align: 'right',
        cell: row => parseNumber(row.value[index]),
      }
    }),
  ]
}

export const totalsColumns = (columns: Column[]) =>
  columns.map((column, index): Column => {
    // Value columns keep their `cell`, so the totals row needs its numbers in `value`.
    if (index >= FIRST_VALUE) return { ...column, bold: true }
    return { ...column, bold: true, cell: () => (index === 0 ? 'SUM' : '') }
  })
