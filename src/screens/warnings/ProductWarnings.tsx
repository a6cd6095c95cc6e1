import { RowContactMenu } from '#/activity/RowContactMenu'
import { AppText } from '#/components/basics/AppText'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { COLORS, colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { orDashes } from './orDashes'
import { TypeBadge } from './TypeBadge'
import { useWarningList } from './useWarningList'
import { warningApiV2 } from './warningApiV2'
import type { WarningProductDTO } from './warningTypes'

/** List of bank products, such as loans and insurance, that are overdue or will soon be due. */
export function ProductWarnings() {
  const navigation = useAppNavigation()
  const warnings = useWarningList(async (criteria, permission, page) => {
    const { content, totalPages } = await warningApiV2.getListOnboard({
      page,
      size: 10,
      ...permission,
      searchAdvanced: criteria.searchAdvanced,
      typeWarning: criteria.typeWarning,
      status: criteria.status,
      dueDate: criteria.businessDate,
      listBranch: criteria.BranchCode,
      listRm: criteria.RmCode,
    })
    return { rows: content, pages: totalPages }
  })

  const open = (row: WarningProductDTO) => {
    const { customerCode, leadCode, segment, taxCode, businessRegistrationNumber } = row
    if (customerCode) {
      navigation.navigate('CustomerDetail', {
        customerCode,
        segment,
        taxCode: taxCode || undefined,
        // The tab with the customer's products.
        tab: '2',
      })
    }
    if (leadCode) {
      navigation.navigate('PotentialCustomerDetail', { action: 'VIEW', leadCode, businessRegistrationNumber })
    }
  }
  return <DataTable {...warnings} columns={columns} showsFullText onPressRow={open} />
}

const columns: TableColumn<WarningProductDTO>[] = [
  {
    title: 'Code - Tên KH',
    weight: 2,
    cell: row => withCode(row.customerCode, row.customerName),
    bold: true,
  },
  { title: 'Loại cảnh báo', weight: 1.3, cell: row => <TypeBadge type={row.typeName} /> },
  { title: 'SLA', weight: 0.6, cell: row => <DaysLeft days={row.sla} /> },
  { title: 'Mã HĐ/ Mã tài sản', weight: 1.8, cell: row => orDashes(row.contractNo) },
  { title: 'Sản phẩm/ Tên tài sản', weight: 1.9, cell: row => orDashes(row.productName) },
  { title: 'Gốc', weight: 1.6, align: 'right', cell: row => orDashes(row.amount) },
  { title: 'Lãi/ Phí', weight: 1.4, align: 'right', cell: row => orDashes(row.chgAmt) },
  { title: 'Lãi phạt/ Phí phạt', weight: 1.45, align: 'right', cell: row => orDashes(row.penalty) },
  {
    title: 'Ngày đến hạn',
    weight: 1.3,
    align: 'center',
    cell: row => showTime(row.dueDate, 'DD/MM/YYYY'),
  },
  { title: 'Đơn vị quản lý', weight: 1.3, cell: row => orDashes(row.branchName) },
  { title: 'RM quản lý', weight: 1.3, cell: row => orDashes(row.rmName) },
  { title: '', weight: 0.65, cell: row => <ContactMenu row={row} /> },
]

function DaysLeft({ days }: { days: WarningProductDTO['sla'] }) {
  const left = days ?? 0
  const color = left > 0 ? COLORS.chartAAA : left < 0 ? colors.red : COLORS.yellow900
  return <AppText style={{ color }}>{days}</AppText>
}

function ContactMenu({ row: { customerCode, leadCode, customerName } }: { row: WarningProductDTO }) {
  const owner = customerCode ? { customerCode } : leadCode ? { leadCode } : undefined
  return owner && <RowContactMenu logsPerson="any" name={customerName} owner={owner} />
}
