/*
 * Shows public tenders together with the customer or lead that takes part in each. A search
 * combines the criteria of `tenderDataSlice` with the branches of the shared `RegionSlice`, and
 * `useSearchedList` loads its pages when `checkSearch` asks for it. A row may belong to a customer
 * or to a lead, and the customer code decides which: it selects the detail screen in `open` and
 * the owner in the contact menu. Both must follow the same rule, or a row would open one party and
 * contact another.
 */
import { RowContactMenu } from '#/activity/RowContactMenu'
import { config } from '#/api/config'
import { DataTable } from '#/components/tables/DataTable'
import { FullText } from '#/components/tables/FullText'
import type { TableColumn } from '#/components/tables/TableRow'
import { usePermission } from '#/session/usePermission'
import { useAppSelector, useGetState } from '#/store/hooks'
import { logListOpened } from '#/store/logListOpened'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { parseNumber } from '#/utils/numbers'
import { showTime } from '#/utils/showTime'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ListScreen } from './ListScreen'
import { rmCodesOf } from './rmCodesOf'
import { TenderSearch } from './TenderSearch'
import { type TenderDataRow, type TenderListRequest, tenderListApi } from './tenderListApi'
import { useSearchedList } from './useSearchedList'

const { BIDDING_LIST } = AppConstants.RS_NAME

/** List of public tenders that customers and leads take part in. */
export function TenderData() {
  const navigation = useAppNavigation()
  const getState = useGetState()
  const { rsId } = usePermission(BIDDING_LIST)
  // Subscribes to the flag and not to the criteria, so editing a search field doesn't render the
  // table again.
  const checkSearch = useAppSelector(state => state.tenderDataSlice.checkSearch)
  // The opening is logged in each configuration, under a name that tells live use from the rest.
  // The effect runs once per mount, not per search.
  useEffectOnce(() => logListOpened(config.LIVE === '1' ? 'Du_Lieu_Dau_Thau_Live' : 'Du_Lieu_Dau_Thau_UAT'))
  const list = useSearchedList({
    checkSearch,
    // Evaluated when called, so it picks up the criteria and branches that are in the store at
    // that moment.
    criteria: () => searchOf(getState(), rsId),
    load: async (page, search) => {
      // The page goes in a separate argument, which is why the request built by `searchOf` has no
      // page fields. The server reports the number of pages itself, so nothing is computed from
      // the size of 10.
      const { content, totalPages } = await tenderListApi.getListTenderData(search, { page, size: 10 })
      return { rows: content, pages: totalPages }
    },
  })

  // Without a customer code the row is treated as a lead and opened for viewing by its lead code
  // and registration number. The early return keeps the customer screen from being opened as well.
  const open = (row: TenderDataRow) => {
    if (!row.customerCode) {
      navigation.navigate('PotentialCustomerDetail', {
        action: 'VIEW',
        leadCode: row.leadCode,
        businessRegistrationNumber: row.businessRegistrationNumber,
      })
      return
    }
    // The tax code is passed under the name `identifiedNumber`, which this route uses for it.
    navigation.navigate('CustomerDetail', {
      customerCode: row.customerCode,
      identifiedNumber: row.taxCode,
      segment: row.segment,
      // The tab that lists the customer's tenders.
      tab: '7',
    })
  }
  // `open` is set on the customer code and tax code cells and also on the row as a whole, so a
  // press leads to the same place in each case. The long texts use `FullText` in place of a plain
  // cell.
  const columns: TableColumn<TenderDataRow>[] = [
    { title: 'Mã khách hàng', width: 120, cell: row => row.customerCode, onPress: open },
    { title: 'Tên khách hàng', width: 200, cell: row => <FullText bold text={row.customerName} /> },
    { title: 'MST/DKKD', width: 120, cell: row => row.taxCode, onPress: open },
    { title: 'Số thông báo mời thầu', width: 160, cell: row => row.soTBMT },
    { title: 'Tên gói thầu', width: 200, cell: row => <FullText text={row.tenGoiThau} /> },
    { title: 'Bên mời thầu', width: 180, cell: row => <FullText text={row.benMoiThau} /> },
    {
      title: 'Thời gian đăng tải',
      width: 150,
      align: 'center',
      // Gives the format explicitly to show the day without a time.
      cell: row => showTime(row.thoiDiemDangTai, 'DD/MM/YYYY'),
    },
    {
      title: 'Giá trúng thầu (VND)',
      width: 150,
      align: 'right',
      // An empty or zero result is falsy and becomes "---", so a tender without a winning price
      // doesn't show 0.
      cell: row => parseNumber(row.giaTrungThau) || '---',
    },
    { title: 'Đơn vị quản lý', width: 180, cell: row => row.branch },
    { title: 'RM quản lý', width: 180, cell: row => row.rm },
    { title: 'Hành động', width: 100, align: 'center', cell: row => <ContactMenu row={row} /> },
  ]
  return (
    <ListScreen code="Bidding" logsStandalone name="Dữ liệu đấu thầu" permission={BIDDING_LIST}>
      <TenderSearch />
      <DataTable {...list} columns={columns} onPressRow={open} scrollsHorizontally />
    </ListScreen>
  )
}

/**
 * Translates the slice's names into those of the request; `contractor`, for example, becomes
 * `tenBenMoiThau`. The two date ranges stay apart: one is for when the tender was posted, the
 * other for when its data was received.
 */
function searchOf(state: RootState, rsId: string): TenderListRequest {
  const { tenderDataSlice: criteria, RegionSlice } = state
  return {
    customerCode: criteria.customerCode,
    customerName: criteria.customerName,
    taxCode: criteria.taxCode,
    tenBenMoiThau: criteria.contractor,
    thoiGianDangTaiTu: criteria.thoiGianDangTaiTu,
    thoiGianDangTaiDen: criteria.thoiGianDangTaiDen,
    thoiGianNhanDuLieuTu: criteria.thoiGianNhanDuLieuTu,
    thoiGianNhanDuLieuDen: criteria.thoiGianNhanDuLieuDen,
    rsId,
    rmCode: rmCodesOf(criteria.valueRmCode),
    branchCode: RegionSlice.listRegionState,
  }
}

/**
 * The customer code goes first and the lead code is used when it is missing. A row with both is
 * contacted as a customer, and a row with neither gets no menu.
 */
function ContactMenu({ row: { customerCode, leadCode, customerName } }: { row: TenderDataRow }) {
  const owner = customerCode ? { customerCode } : leadCode ? { leadCode } : undefined
  return owner && <RowContactMenu logsPerson name={customerName} owner={owner} permission={BIDDING_LIST} />
}
