/*
 * Lists sales targets and lets the user search them. The criteria in the search panel are local
 * state, while the last submitted request body is in the store, where it outlives this tab. The
 * search button stores a new body and then loads. Refreshing, or a target saved on the detail
 * screen, repeats the stored body.
 */
import { useState } from 'react'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { removeSpace } from '#/utils/text'
import { noCriteria } from './criteria'
import { RecordRow } from './RecordRow'
import { RecordSearch } from './RecordSearch'
import { RecordTab } from './RecordTab'
import { targetBody, useSearchScope } from './searchBodies'
import { sellTargetApi } from './sellTargetApi'
import { setCheckSearch, setRequestSearch } from './sellTargetSlice'
import { useRecordList } from './useRecordList'

const { TARGET_STATUS } = AppConstants.COMMON_CODE

/** Tab with the list of sales targets. Repeats the previous search when it opens. */
export function TargetList() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const scope = useSearchScope(AppConstants.RS_NAME.TARGET_ONBOARDING)
  const { blockValue, lstDivisionCode } = useAppSelector(state => state.saleOpportunityState)
  const { requestSearchTarget, checkSearch } = useAppSelector(state => state.sellTargetState)
  // The division is copied from the store only on mount. Later changes in the store don't reach
  // this panel, and changes here don't affect the other tabs.
  const [criteria, setCriteria] = useState({ ...noCriteria, blockValue })
  const list = useRecordList({
    // The stored body wins. Before the first search there is none, so the list shows the first of
    // the user's divisions without further criteria: with 'SME' and 'CIB' in that order, it
    // requests 'SME'. An empty list of divisions gives an empty division.
    criteria: () =>
      requestSearchTarget ?? targetBody(scope, { ...noCriteria, blockValue: lstDivisionCode[0]?.code ?? '' }),
    load: sellTargetApi.fetchSellTarget,
    canFirstPageBeShort: true,
  })
  // The flag is set back to false before it can cause another load, so one saved target leads to
  // one repeated request.
  useFlagEffect(checkSearch, () => dispatch(setCheckSearch(false)), list.retryPress)
  const search = () => {
    // The body must be stored for the load to use the new criteria, because the list reads the
    // stored body and not the local state. Criteria that were changed but not submitted are
    // therefore ignored on refresh.
    dispatch(setRequestSearch(targetBody(scope, criteria)))
    list.retryPress()
  }
  return (
    <RecordTab
      {...list}
      emptyText={translate('target_not_found')}
      onAdd={null}
      onRefresh={list.retryPress}
      renderRow={row => (
        <RecordRow
          code={row.targetCode}
          customerCode={row.customerCode}
          customerName={row.customerName}
          onPress={() =>
            navigation.navigate('TargetDetail', {
              id: row.id,
              targetCode: row.targetCode,
              targetStatus: row.targetStatus,
              customerCode: row.customerCode,
              customerName: row.customerName,
              opportunityCode: row.opportunityCode,
              division: row.division,
            })
          }
          status={row.targetStatus}
          statuses={TARGET_STATUS}
        />
      )}
      search={
        <RecordSearch
          cleanText={removeSpace}
          codeLabel={translate('target_code')}
          criteria={criteria}
          onChange={change => setCriteria({ ...criteria, ...change })}
          onSearch={search}
          statuses={TARGET_STATUS}
          statusLabel={translate('target_status')}
        />
      }
    />
  )
}
