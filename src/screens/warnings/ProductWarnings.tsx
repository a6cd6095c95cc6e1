import { useRef } from 'react'
import { RowContactMenu } from '#/activity/RowContactMenu'
import { AppText } from '#/components/AppText'
import { DataTable } from '#/components/DataTable'
import type { TableColumn } from '#/components/TableRow'
import { useCommon } from '#/session/AppCommonProvider'
import { store } from '#/store/store'
import { COLORS, colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { orDashes } from './orDashes'
import { TypeBadge } from './TypeBadge'
import { useWarningList } from './useWarningList'
import { warningApiV2 } from './warningApiV2'
import type { ProductWarningSearch, WarningProductDTO } from './warningTypes'

/** Guarantees, loans, savings, insurance and the like that are coming due. */
export function ProductWarnings() {
  const navigation = useAppNavigation()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.WARNING)?.rsid ?? ''
  // Further pages belong to the search that found the first, whatever the panel holds by then.
  const search = useRef<ProductWarningSearch>(undefined)
  const warnings = useWarningList(async page => {
    const asked = page > 0 && search.current ? { ...search.current, page } : readSearch(rsId)
    search.current = asked
    const answer = await warningApiV2.getListOnboard(asked)
    return { rows: answer?.content ?? [], pages: answer?.totalPages }
  })

  const open = (row: WarningProductDTO) => {
    const { customerCode, leadCode, segment, taxCode, businessRegistrationNumber } = row
    if (customerCode) {
      navigation.navigate('CustomerDetail', {
        customerCode,
        segment: segment ?? '',
        taxCode: taxCode ?? undefined,
        // Where the customer's products are.
        tab: '2',
      })
    }
    if (leadCode) {
      navigation.navigate('PotentialCustomerDetail', {
        action: 'VIEW',
        leadCode,
        businessRegistrationNumber: businessRegistrationNumber ?? '',
      })
    }
  }
  return <DataTable {...warnings} columns={columns} growing onPressRow={open} />
}

function readSearch(rsId: string): ProductWarningSearch {
  const criteria = store.getState().warningSliceV2
  return {
    page: 0,
    size: 10,
    rsId,
    scope: 'VIEW',
    searchAdvanced: criteria.searchAdvanced,
    typeWarning: criteria.typeWarning,
    status: criteria.status,
    dueDate: criteria.businessDate,
    listBranch: criteria.BranchCode,
    listRm: criteria.RmCode,
  }
}

const columns: TableColumn<WarningProductDTO>[] = [
  {
    title: 'Code - Tên KH',
    weight: 2,
    cell: row => withCode(row.customerCode, row.customerName),
    bold: true,
  },
  { title: 'Loại cảnh báo', weight: 1.3, cell: row => <TypeBadge type={row.typeName} /> },
  { title: 'SLA', weight: 0.5, cell: row => <DaysLeft days={row.sla} /> },
  { title: 'Mã HĐ/ Mã tài sản', weight: 1.9, cell: row => orDashes(row.contractNo) },
  { title: 'Sản phẩm/ Tên tài sản', weight: 2, cell: row => orDashes(row.productName) },
  { title: 'Gốc', weight: 1.5, align: 'right', cell: row => orDashes(row.amount) },
  { title: 'Lãi/ Phí', weight: 1.3, align: 'right', cell: row => orDashes(row.chgAmt) },
  { title: 'Lãi phạt/ Phí phạt', weight: 1.5, align: 'right', cell: row => orDashes(row.penalty) },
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
  const left = Number(days ?? 0)
  const color = left > 0 ? COLORS.chartAAA : left < 0 ? colors.red : COLORS.yellow900
  return <AppText style={{ color }}>{days}</AppText>
}

function ContactMenu({ row: { customerCode, leadCode, customerName } }: { row: WarningProductDTO }) {
  const owner = customerCode ? { customerCode } : leadCode ? { leadCode } : undefined
  return owner && <RowContactMenu logsPerson="any" name={customerName} owner={owner} />
}
