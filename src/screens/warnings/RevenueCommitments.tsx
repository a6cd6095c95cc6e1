import { RowContactMenu } from '#/activity/RowContactMenu'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { parseNumber } from '#/utils/numbers'
import { withCode } from '#/utils/withCode'
import { orDashes } from './orDashes'
import { reportSearch } from './reportSearch'
import { useWarningList } from './useWarningList'
import { warningApiV2 } from './warningApiV2'
import { sortByCustomer } from './warningOrder'
import type { RevenueCommitmentRow } from './warningTypes'

/** List of the revenue that customers have promised to bring to the bank in return for loans. */
export function RevenueCommitments() {
  const commitments = useWarningList(async (criteria, permission) => {
    const { content } = await warningApiV2.getListWarningDT({
      ...reportSearch(criteria, permission),
      customerInf: criteria.searchAdvanced,
      status: criteria.evaluate,
    })
    return { rows: sortByCustomer(content) }
  })
  return <DataTable {...commitments} columns={columns} showsFullText scrollsHorizontally />
}

const amount = (value: RevenueCommitmentRow['DSBR_REV']) => (value ? parseNumber(value) : '---')

const columns: TableColumn<RevenueCommitmentRow>[] = [
  { title: 'STT', width: 45, cell: (_, index) => index + 1 },
  { title: 'Code - Tên KH', width: 220, cell: row => withCode(row.CST_CODE, row.CST_NAME), bold: true },
  { title: 'Loại cảnh báo', width: 150, cell: () => 'Cảnh báo quản trị' },
  { title: 'Mã PA', width: 100, cell: row => row.LOAN_ID },
  { title: 'Loại PA', width: 160, cell: row => orDashes(row.ID_TYPE) },
  { title: 'Ngày giải ngân\nđầu tiên', width: 180, align: 'center', cell: row => orDashes(row.FRST_DSBR_DT) },
  { title: 'Tần suất đánh giá', width: 180, cell: row => orDashes(row.FREQUENCY) },
  { title: 'Loại cam kết', width: 180, cell: row => orDashes(row.CMMT_TYPE) },
  { title: 'Giá trị cam kết', width: 180, align: 'right', cell: row => orDashes(row.CMMT_TYPE_VAL) },
  { title: 'Doanh số giải ngân', width: 180, align: 'right', cell: row => amount(row.DSBR_REV) },
  { title: 'Doanh số tiền\nvề thực tế', width: 200, align: 'right', cell: row => amount(row.REAL_REV) },
  {
    title: 'Doanh số tiền\nvề cần đáp ứng ',
    width: 200,
    align: 'right',
    cell: row => amount(row.TARGET_REV),
  },
  {
    title: 'Doanh số tiền về\ncần phải bổ sung',
    width: 200,
    align: 'right',
    cell: row => amount(row.ADL_REQ_REV),
  },
  { title: 'Ngày đến hạn\nđánh giá', width: 200, align: 'center', cell: row => orDashes(row.REV_END_DT) },
  { title: 'Số kỳ vi phạm liên tiếp', width: 200, align: 'right', cell: row => orDashes(row.FAIL_PRD_NBR) },
  { title: 'RM quản lý', width: 150, cell: row => codeAndName(row.RM_CODE, row.RM_NAME) },
  { title: 'Chi nhánh', width: 200, cell: row => codeAndName(row.BRANCH_CODE_CAP2, row.BRANCH_NAME_CAP2) },
  {
    title: '',
    width: 60,
    cell: ({ CST_CODE, CST_NAME }) =>
      CST_CODE && <RowContactMenu logsPerson="any" name={CST_NAME} owner={{ customerCode: CST_CODE }} />,
  },
]

/** Returns the code and name of an RM or branch, or "---" if there is no code. */
const codeAndName = (code: string, name: string) => (code ? withCode(code, name, '') : '---')
