/*
 * Shows the customers' small loans as a paged table that the search panel above it filters. The
 * panel writes its criteria to `microlendingSlice`; this screen subscribes to that slice's
 * `checkSearch` flag alone and hands it to `useSearchedList`, together with a function that builds
 * the request from the store and one that loads a page. The result of that hook is spread into the
 * table. The permission's `rsId` goes into the request, so the same permission covers both the
 * screen and its data.
 */
import { RowContactMenu } from '#/activity/RowContactMenu'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { usePermission } from '#/session/usePermission'
import { useAppSelector, useGetState } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { customerCodeColumn } from './customerCodeColumn'
import { ListScreen } from './ListScreen'
import { MicrolendingSearch } from './MicrolendingSearch'
import { type MicrolendingFile, type MicrolendingRequest, onboardListApi } from './onboardListApi'
import { useSearchedList } from './useSearchedList'

const { MICRO_LEDING } = AppConstants.RS_NAME
const title = 'Danh sách Microlending'

/** List of the customers' small loans. */
export function Microlending() {
  const navigation = useAppNavigation()
  const getState = useGetState()
  const { rsId } = usePermission(MICRO_LEDING)
  const checkSearch = useAppSelector(state => state.microlendingSlice.checkSearch)
  const list = useSearchedList({
    checkSearch,
    // Reads the criteria from the store at the moment of the call. Selecting them in the component
    // instead would render the whole list again on each change in the search panel.
    criteria: () => searchOf(getState(), rsId),
    // `pageNumber` comes after the spread, so it replaces the 0 that `searchOf` puts in the
    // request. With the order reversed, each load would ask for the first page again.
    load: async (pageNumber, search) => {
      const { content, totalPages } = await onboardListApi.getListMicrolending({ ...search, pageNumber })
      return { rows: content, pages: totalPages }
    },
  })
  // Passes on just the three fields that identify the customer, not the whole loan row.
  const open = ({ customerCode, segment, taxCode }: MicrolendingFile) =>
    navigation.navigate('CustomerDetail', { customerCode, segment, taxCode })

  const columns: TableColumn<MicrolendingFile>[] = [
    customerCodeColumn(open),
    { title: 'Tên khách hàng', width: 200, cell: row => row.customerName, bold: true },
    { title: 'Mã số thuế', width: 120, cell: row => row.businessRegistrationNumber },
    { title: 'Mã Qelto', width: 120, cell: row => row.qeltoId },
    { title: 'Mã BPM', width: 120, cell: row => row.loanId },
    { title: 'Ngày tạo', width: 150, align: 'center', cell: row => showTime(row.createdDate) },
    { title: 'Nhu cầu tín dụng', width: 150, cell: row => row.purpose },
    { title: 'Số tiền đề xuất (vnđ)', width: 150, align: 'right', cell: row => row.proposalAmount },
    { title: 'Trạng thái', width: 120, cell: statusOf },
    { title: 'Đơn vị quản lý', width: 180, cell: row => row.branchCode },
    { title: 'RM quản lý', width: 180, cell: row => row.rmCode },
    {
      title: 'Hành động',
      width: 100,
      align: 'center',
      // The menu needs a customer code for its owner, so a row without one gets no menu.
      cell: ({ customerCode, customerName }) =>
        customerCode && <RowContactMenu name={customerName} owner={{ customerCode }} />,
    },
  ]
  return (
    <ListScreen code={title} name={title} permission={MICRO_LEDING}>
      <MicrolendingSearch />
      <DataTable {...list} columns={columns} scrollsHorizontally />
    </ListScreen>
  )
}

/**
 * Builds the request for a fresh search. Its page number is a starting value that the loader
 * overrides, while the page size of 10 holds for each page.
 */
function searchOf(state: RootState, rsId: string): MicrolendingRequest {
  const { customerCode, customerName, taxCode, statusId } = state.microlendingSlice
  return {
    pageNumber: 0,
    pageSize: 10,
    rsId,
    scope: 'VIEW',
    customerCode,
    customerName,
    taxCode,
    statusId,
  }
}

/**
 * Compares with numbers, strictly. 900 reads as completed and 901 as cancelled; whatever else
 * arrives, a missing status included, reads as in progress. A status of 700 thus gives "Đang thực
 * hiện".
 */
function statusOf({ statusId }: MicrolendingFile) {
  if (statusId === 900) return 'Hoàn thành'
  return statusId === 901 ? 'Đã huỷ' : 'Đang thực hiện'
}
