import { DataTable } from '#/components/tables/DataTable'
import { usePermission } from '#/session/usePermission'
import { useAppSelector, useGetState } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { CustomerlimitSearch } from './CustomerlimitSearch'
import { type CustomerLimit, toCustomerLimit } from './customerLimit'
import { type CustomerLimitSearchBody, CustomerlimitApi } from './customerlimitApi'
import { LimitRow, limitColumns } from './LimitRow'
import { ListScreen } from './ListScreen'
import { rmCodesOf } from './rmCodesOf'
import { useCollapsedRows } from './useCollapsedRows'
import { useOpenCustomerOrLead } from './useOpenCustomerOrLead'
import { useSearchedList } from './useSearchedList'

const { QLHM } = AppConstants.RS_NAME
const PAGE_SIZE = 3

/** List of the customers' credit limits. */
export function CustomerlimitList() {
  const getState = useGetState()
  const { rsId } = usePermission(QLHM)
  const checkSearch = useAppSelector(state => state.customerlimitSlice.checkSearch)
  const open = useOpenCustomerOrLead()
  const { collapsed, toggleCollapsed } = useCollapsedRows<CustomerLimit>()
  const list = useSearchedList({
    checkSearch,
    criteria: () => searchOf(getState(), rsId),
    load: async (page, search) => {
      const { content, totalPages } = await CustomerlimitApi.getListLimitData(search, {
        page,
        size: PAGE_SIZE,
      })
      return { rows: content.map(toCustomerLimit), pages: totalPages }
    },
  })
  return (
    <ListScreen code="LimitManagement" logsStandalone name="Quản lý hạn mức KH" permission={QLHM}>
      <CustomerlimitSearch />
      <DataTable
        {...list}
        columns={limitColumns}
        renderRow={(limit, index) => (
          <LimitRow
            index={index}
            isCollapsed={collapsed.includes(limit)}
            limit={limit}
            onToggleCollapsed={() => toggleCollapsed(limit)}
            onPress={open}
          />
        )}
        scrollsHorizontally
      />
    </ListScreen>
  )
}

function searchOf(state: RootState, rsId: string): CustomerLimitSearchBody {
  const { customerlimitSlice: criteria, RegionSlice } = state
  return {
    rsId,
    scope: 'VIEW',
    customerCode: criteria.customerCode,
    customerName: criteria.customerName,
    taxCode: criteria.taxCode,
    dkkd: criteria.DKKD,
    loaiLimit: criteria.loaiLimit,
    thoiGianHetHanHanMucTu: criteria.startApproachDate,
    thoiGianHetHanHanMucDen: criteria.endApproachDate,
    thoiGianHetHieuLucActiveTBTu: criteria.startAllotmentDate,
    thoiGianHetHieuLucActiveTBDen: criteria.endAllotmentDate,
    cacLoaiHanMuc: criteria.cacLoaiHanMuc,
    tyLeKhaiThacHanMuc: criteria.tyLeKhaiThacHanMuc,
    rmCodes: rmCodesOf(criteria.valueRmCode),
    branchCodes: RegionSlice.listRegionState,
  }
}
