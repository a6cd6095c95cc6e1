/*
 * Loads the customers page by page with the criteria in the store and shows them in a table.
 * `searchOf` turns the criteria into a request body, which serves both for the rows and for their
 * count. The flag `checkSearch` starts a new load, and pressing a row opens the customer's detail
 * screen.
 */
import { config } from '#/api/config'
import { usePagedList } from '#/api/usePagedList'
import { setCustomerCode, setLoadingDetail } from '#/company/data/customerSlice'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import { logListOpened } from '#/store/logListOpened'
import type { RootState } from '#/store/store'
import { useFlagEffect } from '#/store/useFlagEffect'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { getListResOnboard } from './customerSliceV2'
import type { CustomerListItemDTO, CustomerSearchBody } from './customerTypes'
import { CustomerV2 } from './customerV2Api'

/**
 * Used both in the request and to work out the number of pages, which must agree.
 */
const PAGE_SIZE = 10

/** List of the customers that match the search criteria. */
export function ListCustomer() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const rmCode = useAppUser().getBasiclUserLoginInfo()?.code ?? ''
  const checkSearch = useAppSelector(state => state.customerSliceV2.checkSearch)
  useEffectOnce(() => logListOpened(config.LIVE === '1' ? 'KH360_Live' : 'KH360_UAT'))

  const customers = usePagedList({
    // Reads the store when called instead of subscribing to it, so typing in a search field
    // doesn't render the list again.
    criteria: () => searchOf(getState(), rsId, rmCode),
    load: async (pageNumber, search) => {
      // Only the first page, number 0, asks for the count as well; later pages replace just the
      // page number. The two first requests run side by side, and if either fails the whole load
      // fails.
      if (pageNumber > 0) return { rows: await CustomerV2.getListCustomerV2({ ...search, pageNumber }) }
      const [count, rows] = await Promise.all([
        CustomerV2.getNumberCustomerV2(search),
        CustomerV2.getListCustomerV2(search),
      ])
      // Rounded up for a last page that isn't full: 41 customers make 5 pages, 40 make 4, and none
      // make 0.
      return { rows, pages: Math.ceil(count / PAGE_SIZE) }
    },
  })
  // The flag is put back to false, because setting it to true again for the next search would
  // otherwise change nothing in the store.
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), customers.retryPress)

  // Passes on the codes that the row already has, so the detail screen needn't wait for the
  // customer's record to learn them.
  const open = (customer: CustomerListItemDTO) => {
    const { customerCode, segment, taxCode, branchCode } = customer
    navigation.navigate('CustomerDetail', {
      customerCode,
      identifiedNumber: customer.businessRegistrationNumber,
      segment,
      taxCode,
      branchCode,
    })
    dispatch(setLoadingDetail(true))
    dispatch(setCustomerCode(customerCode))
  }

  const columns: TableColumn<CustomerListItemDTO>[] = [
    { title: 'Mã khách hàng', width: 140, cell: row => row.customerCode, onPress: open },
    { title: 'Tên khách hàng', width: 220, cell: row => row.customerName, bold: true },
    { title: 'Số điện thoại', width: 120, cell: row => row.phoneT24 },
    { title: 'Trạng thái', width: 100, cell: row => row.status },
    { title: 'Phân khúc KH', width: 120, cell: row => row.segment },
    { title: 'Đối tượng KH', width: 140, cell: row => row.classification },
    { title: 'RM quản lý', width: 200, cell: row => row.manageRM },
    { title: 'Tên đơn vị quản lý', width: 180, cell: row => row.branchName },
  ]
  return <DataTable {...customers} columns={columns} onPressRow={open} />
}

function searchOf(state: RootState, rsId: string, rmCode: string): CustomerSearchBody {
  const criteria = state.customerSliceV2
  const branchCode = convertString(criteria.BranchCode)
  // `rmCodeManager` is the RM chosen as a filter, `rmCode` the user's own code. Customer objects
  // such as "A,B" become ["A", "B"]; the empty text is handled apart, since splitting it would
  // give [""] instead of an empty list.
  return {
    pageNumber: 0,
    pageSize: PAGE_SIZE,
    customerCode: criteria.customerCode360,
    customerName: criteria.customerName360,
    taxCode: criteria.taxCode360,
    phone: criteria.numberPhone,
    businessRegistrationNumber: criteria.contractor,
    customerType: criteria.customerType360,
    rmCodeManager: criteria.RmCode,
    branchCode,
    branches: [branchCode],
    status: criteria.miningStatus,
    sope: 'VIEW',
    rsId,
    rmCode,
    industry: criteria.career,
    hrsCode: criteria.hrsCode,
    customerTypeSale: 1,
    segment: criteria.segment,
    customerObjects: criteria.customerObjects ? criteria.customerObjects.split(',') : [],
  }
}
