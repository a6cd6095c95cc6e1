import { RowContactMenu } from '#/activity/RowContactMenu'
import { AppText } from '#/components/basics/AppText'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { dayjs } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import { orDashes } from './orDashes'
import { reportSearch } from './reportSearch'
import { useWarningList } from './useWarningList'
import { warningApiV2 } from './warningApiV2'
import { sortByTime } from './warningOrder'
import type { SlaWarningRow } from './warningTypes'

/** List of credit proposals, with the days left to process each proposal. */
export function SlaWarnings() {
  const warnings = useWarningList(async (criteria, permission) => {
    const { content } = await warningApiV2.getListSLA({
      ...reportSearch(criteria, permission),
      findCustomer: criteria.searchAdvanced,
      status: criteria.status,
      dueTime: criteria.businessDateV2,
    })
    return { rows: sortByTime(content) }
  })
  return <DataTable {...warnings} columns={columns} showsFullText scrollsHorizontally />
}

const columns: TableColumn<SlaWarningRow>[] = [
  { title: 'STT', width: 45, cell: (_, index) => index + 1 },
  { title: 'Code - Tên KH', width: 220, cell: row => withCode(row.CUSTOMER_ID, row.CUSTOMER_NM), bold: true },
  { title: 'Loại cảnh báo', width: 150, cell: () => 'SLA toàn trình' },
  { title: 'SLA', width: 60, cell: row => <DaysLeft days={row.RMAN_TIME} /> },
  { title: 'Mã PA trên BPM', width: 160, cell: row => orDashes(row.LOANID) },
  { title: 'Loại PA', width: 180, cell: row => orDashes(row.LOAN_TYPE_CHILD_NM) },
  { title: 'Loại HM tín dụng', width: 180, cell: row => orDashes(row.LIMIT_TYPE) },
  {
    title: 'Thời gian đã sử dụng\n(Ngày)',
    width: 180,
    align: 'right',
    cell: row => orDashes(row.TIME_USED),
  },
  {
    title: 'Thời gian TAT toàn trình\nmục tiêu (Ngày) ',
    width: 180,
    align: 'right',
    cell: row => orDashes(row.TAT_ETE),
  },
  { title: 'Ngày kết thúc\ntoàn trình', width: 120, align: 'center', cell: row => dayOf(row.END_DT) },
  { title: 'Tình trạng PA', width: 200, cell: row => <Stage stage={row.NOTI} /> },
  { title: 'RM quản lý', width: 150, cell: row => orDashes(row.RM_NAME) },
  { title: 'Chi nhánh', width: 200, cell: row => orDashes(row.BRANCH_NAME_CAP2) },
  {
    title: '',
    width: 60,
    cell: ({ CUSTOMER_ID, CUSTOMER_NM }) =>
      CUSTOMER_ID && (
        <RowContactMenu logsPerson="any" name={CUSTOMER_NM} owner={{ customerCode: CUSTOMER_ID }} />
      ),
  },
]

/** Shows the days left to process a credit proposal, or "---" if `days` is `NaN`. */
const DaysLeft = ({ days }: { days: SlaWarningRow['RMAN_TIME'] }) => (
  <AppText style={{ color: '#25BA89' }}>{Number.isNaN(days) ? '---' : days}</AppText>
)

function dayOf(end: string) {
  const day = dayjs(end, 'YYYY/MM/DD HH:mm:ss')
  return day.isValid() ? day.format('DD/MM/YYYY') : '---'
}

const stages: Record<string, { text: string; color: string }> = {
  '1': { text: 'Khâu xét duyệt - Chưa xác nhận TBPD', color: '#FF7B2C' },
  '2': { text: 'Khâu soạn thảo VKTD - chưa ký VKTD với KH', color: '#3142D4' },
  '3': { text: 'Khâu hoàn thiện TSĐB - Đã hoàn thiện TSĐB chưa TKTD', color: '#0F78D7' },
  '4': { text: 'Khâu xét duyệt đã quá 70% thời gian tại chi nhánh', color: '#EB2D4B' },
}

function Stage({ stage }: { stage: string }) {
  const { text, color } = stages[stage] ?? { text: stage ? '' : '---', color: '#FF7B2C' }
  return <AppText style={{ color }}>{text}</AppText>
}
