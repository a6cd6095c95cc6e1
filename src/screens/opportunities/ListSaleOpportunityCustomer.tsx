/*
 * Shows the opportunities found by a search as a paged table, from which the user can open an
 * opportunity, its customer or its action menu. The criteria live in `saleOpportunitySliceV2`,
 * where the search panel writes them. Changing a criterion doesn't start a new search; raising the
 * `checkSearch` flag does. Loaded rows are stamped with the view they were found with, then handed
 * to `OpportunityMenu`. The branch tree is loaded alongside and put in the store, because the menu
 * needs the branches to work out the user's rights.
 */
import { useLoad } from '#/api/useLoad'
import { usePagedList } from '#/api/usePagedList'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { CustomerlimitApi } from '#/screens/saleManagement/customerlimitApi'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { useFlagEffect } from '#/store/useFlagEffect'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import { OpportunityMenu } from './OpportunityMenu'
import { isHandler } from './opportunityRights'
import type { SalesOpportunityRow, SalesOpportunitySearchBody } from './opportunityTypes'
import { saleOpportunityApi } from './saleOpportunityApi'
import { dataBranch, getSale } from './saleOpportunityFilterSlice'

const { COMMON_CODE, RS_NAME } = AppConstants

/** An opportunity, and the `view` filter that it was found with. The user's rights depend on both. */
type Row = SalesOpportunityRow & Pick<SalesOpportunitySearchBody, 'view'>

/** Table of the opportunities that match the search criteria. */
export function ListSaleOpportunityCustomer() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const getState = useGetState()
  const { listCommonByCode } = useCommon()
  const { rsId } = usePermission(RS_NAME.SALE_OPPORTUNITY_APP)
  const user = useAppUser().getBasiclUserLoginInfo()
  const checkSearch = useAppSelector(state => state.saleOpportunitySliceV2.checkSearch)

  // The request depends on `rsId`, so the key must contain it too.
  const branches = useLoad({
    key: ['branchTree', rsId],
    load: () => CustomerlimitApi.getListRegion({ rsId, scope: 'VIEW' }),
    store: tree => dispatch(dataBranch(tree)),
  })

  const opportunities = usePagedList({
    // `getState` is called when the criteria are needed, so the body holds the values of that
    // moment and not those of the last render.
    criteria: () => buildSearchBody(getState(), rsId),
    load: async (pageNumber, search) => {
      // `pageNumber` must come after the spread: it replaces the 0 from `buildSearchBody`. The
      // other way round, a request for page 3 would ask for page 0.
      const { content, totalPages } = await saleOpportunityApi.postOpportunitySearch({
        ...search,
        pageNumber,
      })
      // `search.view` is the view that this request was sent with. The user may have picked
      // another view since then without searching, and the rights in the menu must match the rows
      // on screen.
      return { rows: content.map((row): Row => ({ ...row, view: search.view })), pages: totalPages }
    },
  })
  // The flag is lowered again so that the next `getSale(true)` can trigger another load. The
  // search button, a takeover and a saved form raise it.
  useFlagEffect(checkSearch, () => dispatch(getSale(false)), opportunities.retryPress)

  // One retry button serves two loads. The branch tree is requested again only if it failed; the
  // opportunities are reloaded in both cases.
  const retryPress = () => {
    if (branches.errorString) branches.retryPress()
    opportunities.retryPress()
  }

  // A row without a customer code is a lead, so it opens the lead's details by lead code and
  // registration number. With a customer code, `isHandler` decides between the customer's details
  // and a message that the user has no right to see them.
  const openCustomer = (row: Row) => {
    const { customerCode, segment, taxCode } = row
    if (!customerCode) {
      navigation.navigate('PotentialCustomerDetail', {
        action: 'VIEW',
        leadCode: convertString(row.leadCode),
        businessRegistrationNumber: convertString(row.registrationNumber),
      })
    } else if (isHandler(row, user)) {
      navigation.navigate('CustomerDetail', {
        customerCode,
        segment: convertString(segment),
        taxCode: convertString(taxCode),
      })
    } else {
      navigation.navigate('DiaLogSLA', { tile: 'Bạn không có quyền xem thông tin khách hàng này!' })
    }
  }

  // Gives '---' if the category has no list, no item has this code, or the item has no name.
  const findCommonName = (category: string, code: string | null | undefined) =>
    listCommonByCode(category)?.find(item => item.code === code)?.name ?? '---'

  const columns: TableColumn<Row>[] = [
    { title: 'STT', width: 60, cell: (_, index) => index + 1, onPress: openCustomer },
    { title: 'Mã cơ hội', width: 120, cell: row => row.code ?? '' },
    {
      title: 'Khách hàng',
      width: 200,
      cell: ({ customerCode, customerName }) => withCode(customerCode, customerName),
      bold: true,
    },
    { title: 'ĐKKD', width: 120, cell: row => row.registrationNumber ?? '', onPress: openCustomer },
    { title: 'Phân khúc', width: 120, cell: row => row.segment ?? '' },
    { title: 'Địa chỉ', width: 200, cell: row => row.address ?? '' },
    {
      title: 'Trạng thái',
      width: 140,
      cell: row => findCommonName(COMMON_CODE.STATUS_SALE_OPPORTUNITY, row.statusSale),
    },
    {
      title: 'Trạng thái phê duyệt\nbảng hỏi',
      width: 200,
      cell: row => findCommonName(COMMON_CODE.OPPORTUNITY_QUESTIONS_STATUS, row.opportunityQuestionsStatus),
    },
    { title: 'Sản phẩm', width: 150, cell: row => row.productName ?? '' },
    { title: 'Chiến dịch', width: 150, cell: row => row.campaignName ?? '' },
    {
      title: 'Hành động',
      width: 80,
      // The key resets the menu when this row shows another opportunity.
      cell: row => <OpportunityMenu key={row.code} opportunity={row} view={row.view} />,
    },
  ]
  // The props after the spread override those of `opportunities`, so that a failed branch load
  // also shows as an error and retry covers both loads.
  return (
    <DataTable
      {...opportunities}
      columns={columns}
      errorString={opportunities.errorString || branches.errorString}
      onPressRow={({ code }) =>
        navigation.navigate('DetailSalesOpportunities', { code: convertString(code) })
      }
      retryPress={retryPress}
      scrollsHorizontally
    />
  )
}

/**
 * Turns the stored criteria into a request body. Some names differ on purpose of the API:
 * `taxCode` holds the text of the opportunity code field and is sent as `code`, and `statusZori`
 * is sent as `opportunityQuestionsStatus`. An empty `source` or `view` becomes null, while the
 * other criteria are sent as stored.
 */
function buildSearchBody(
  { saleOpportunitySliceV2: criteria }: RootState,
  rsId: string,
): SalesOpportunitySearchBody {
  return {
    pageNumber: 0,
    pageSize: 10,
    rsId,
    customerCode: criteria.customerCode,
    customerName: criteria.customerName,
    code: criteria.taxCode,
    status: criteria.status,
    businessRegistration: criteria.businessRegistration,
    scope: 'VIEW',
    source: criteria.source || null,
    view: criteria.view || null,
    productCode: criteria.newChildProducts,
    productCodeLvl2: criteria.newParentProduct,
    customerTypeMerge: criteria.customerTypeMerge,
    opportunityQuestionsStatus: criteria.statusZori,
  }
}
