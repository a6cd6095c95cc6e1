import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { store } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { latestFirst } from './latestFirst'
import { RecordRow } from './RecordRow'
import { RecordSearch } from './RecordSearch'
import { RecordTab } from './RecordTab'
import { saleOpportunityApi } from './saleOpportunityApi'
import { saleOpportunitySlice } from './saleOpportunitySlice'
import { opportunityBody } from './searchBodies'
import { useRecordList } from './useRecordList'

const { OPP_STATUS } = AppConstants.COMMON_CODE
const { setCheckSearch, setCriteria, setRefreshList } = saleOpportunitySlice.actions

/** The opportunities that the user may see. */
export function SaleOpportunityList() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const criteria = useAppSelector(state => state.saleOpportunityState)
  const list = useRecordList({
    read: isOpening => opportunityBody(store.getState(), isOpening),
    load: (body, page) => saleOpportunityApi.fetchOpportunities({ page }, body),
    isChanged: criteria.checkSearch,
    onReload: () => dispatch(setCheckSearch(false)),
  })
  return (
    <RecordTab
      {...list}
      emptyText={translate('no_data')}
      onAdd={() => navigation.navigate('SaleOpportunityAdd')}
      onRefresh={() => {
        dispatch(setRefreshList())
        list.retryPress()
      }}
      renderRow={row => (
        <RecordRow
          code={row.opportunityCode}
          customerCode={row.customerCode}
          customerName={row.fullName}
          onPress={() =>
            navigation.navigate('SaleOpportunityDetail', {
              id: row.id,
              opportunityCode: row.opportunityCode,
              customerCode: row.customerCode,
              fullname: row.fullName,
              status: row.status,
              division: row.divisionCode,
            })
          }
          status={row.status}
          statuses={OPP_STATUS}
        />
      )}
      rows={latestFirst(list.rows, row => row.opportunityCode)}
      search={
        <RecordSearch
          codeLabel={translate('opportunity_code')}
          criteria={criteria}
          onChange={change => dispatch(setCriteria(change))}
          onSearch={list.retryPress}
          statuses={OPP_STATUS}
          statusLabel={translate('customer_status')}
        />
      }
    />
  )
}
