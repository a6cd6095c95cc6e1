/*
 * Loads a campaign's approach results page by page and shows them in a table, with one row per
 * branch or per RM. `by` decides both what the request asks for and which name columns appear, so
 * the two always match. `usePagedList` calls `load` for a page, and its result is spread into
 * `DataTable`.
 */
import { usePagedList } from '#/api/usePagedList'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { campaignApi } from './campaignApi'
import type { ApproachResultRow, CampaignId } from './campaignTypes'
import { useCampaignPermission } from './useCampaignPermission'

type Props = {
  campaignId: CampaignId
  by: 'branch' | 'rm'
  /** Limits the table to one branch. If omitted, the table covers everything that the user may see. */
  branchCode?: number | string
  onPressRow?: (row: ApproachResultRow) => void
}

/** Table that shows how many of a campaign's customers each branch or RM has approached. */
export function ApproachFigures({ campaignId, by, branchCode, onPressRow }: Props) {
  const permission = useCampaignPermission()
  const figures = usePagedList({
    key: [by],
    load: async page => {
      // The order matters: fields of `permission` replace those written above the spread, while
      // the ones below it replace fields of `permission`.
      const query = {
        page,
        size: 10,
        campaignId,
        branchCodes: branchCode === undefined ? [] : [branchCode],
        rmCodes: [],
        ...permission,
        percent: null,
        isRm: by === 'rm',
        regions: [],
      }
      // Converts the response to the `rows` and `pages` that `load` returns.
      const { content, totalPages } = await campaignApi.getDataKQTC(query, campaignId)
      return { rows: content, pages: totalPages }
    },
  })
  return <DataTable {...figures} columns={[number, ...names[by], ...counts]} onPressRow={onPressRow} />
}

type Column = TableColumn<ApproachResultRow>

/**
 * `index` counts from 0, so the first row shows 1.
 */
const number: Column = { title: 'STT', width: 60, cell: (_, index) => index + 1 }

/**
 * The `Record` type requires a list of columns for each value of `by`, so adding a value without
 * its columns does not compile.
 */
const names: Record<Props['by'], Column[]> = {
  branch: [
    { title: 'Mã CN', cell: row => row.branchCode || '---' },
    { title: 'Tên CN', weight: 1.5, cell: row => row.branchName || '---', bold: true },
  ],
  rm: [
    { title: 'Mã RM', cell: row => row.rmCode || '---' },
    { title: 'Tên RM', weight: 1.5, cell: row => row.rmName || '---', bold: true },
  ],
}

/**
 * Builds a right-aligned column for one field of the row. `keyof` makes a misspelt field name a
 * type error.
 */
const count = (title: string, field: keyof ApproachResultRow, unit = ''): Column => ({
  title,
  align: 'right',
  // The value is printed as it arrives, without rounding: 45 with the unit ' %' becomes "45 %".
  cell: row => `${row[field]}${unit}`,
})

/**
 * These columns follow the name columns in both tables, in this order.
 */
const counts: Column[] = [
  { title: 'Vùng', cell: row => row.region },
  count('SLKH chưa có code', 'countCustomerNotCode'),
  count('SLKH đã có code', 'countCustomerHadCode'),
  count('Tổng KH được PG', 'totalCustomerAssigned'),
  count('SLKH chưa tiếp cận', 'countCustomerNotApproached'),
  count('SLKH đã tiếp cận', 'countCustomerApproached'),
  count('Tỷ lệ đã tiếp cận', 'percentApproaching', ' %'),
]
