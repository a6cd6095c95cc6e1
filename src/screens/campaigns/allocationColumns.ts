import type { TableColumn } from '#/components/tables/TableRow'
import { parseNumber } from '#/utils/numbers'
import type { AllocationQuery, CampaignAllocationRow, CampaignItemHeader } from './campaignTypes'

type Column = TableColumn<CampaignAllocationRow>

/** The columns that name the row, after its number. */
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

const FIRST_VALUE = 1 + names[2].length

/** Rows by branch (2) or by RM (3), and a column for each indicator. A value without a title shows all the same. */
export function allocationColumns(
  type: AllocationQuery['type'],
  headers: CampaignItemHeader[],
  rows: CampaignAllocationRow[],
): Column[] {
  const [first, ...widths] = headers.length === 1 ? [110, 200, 260, 260, 200] : [60, 150, 220, 220, 150]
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

/** The same columns for the line of totals. */
export const totalsColumns = (columns: Column[]) =>
  columns.map((column, place): Column => {
    if (place >= FIRST_VALUE) return { ...column, bold: true }
    return { ...column, bold: true, cell: () => (place === 0 ? 'SUM' : '') }
  })
