/*
 * Links the search criteria in the store to a paged list of records. Changing a criterion only
 * updates the store; the search button then applies the criteria and loads. A `reload` value in
 * the store, set after a record was added or changed, decides whether the criteria apply and
 * refreshes the list.
 */
import { type ComponentProps, useState } from 'react'
import type { Page } from '#/api/readers'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { AppConstants } from '#/utils/constants'
import { type Criteria, noCriteria, type searchState } from './criteria'
import { latestFirst } from './latestFirst'
import { RecordSearch } from './RecordSearch'
import { RecordTab } from './RecordTab'
import type { saleOnboardingSlice } from './saleOnboardingSlice'
import type { saleOpportunitySlice } from './saleOpportunitySlice'
import { type SearchScope, useSearchScope } from './searchBodies'
import { useRecordList } from './useRecordList'

type Props<Body, Row> = {
  /** Search criteria from the store. */
  criteria: typeof searchState
  /**
   * Either slice fits, because the tab uses only `setCriteria`, `setRefreshList` and `setReload`.
   */
  actions: typeof saleOpportunitySlice.actions | typeof saleOnboardingSlice.actions
  search: Pick<ComponentProps<typeof RecordSearch>, 'codeLabel' | 'statuses' | 'statusLabel'>
  createBody: (scope: SearchScope, criteria: Criteria) => Body
  load: (query: { page: number }, body: Body) => Promise<Page<Row>>
  codeOf: (row: Row) => string
} & Pick<ComponentProps<typeof RecordTab<Row>>, 'onAdd' | 'renderRow'>

/** Tab with a search panel and a list of records, latest first. */
export function SearchedTab<Body, Row>({ criteria, actions, search, ...records }: Props<Body, Row>) {
  const { createBody, load, codeOf, ...tab } = records
  const dispatch = useAppDispatch()
  const scope = useSearchScope(AppConstants.RS_NAME.OPPORTUNITY)
  // While true, the list ignores all search criteria except the division.
  const [showsAll, setShowsAll] = useState(true)
  const list = useRecordList({
    // With `showsAll` true, a stored code 'A1' and division 'SME' give a request for all of 'SME'.
    // The code stays in the search panel, but takes effect only after a search.
    criteria: () =>
      createBody(scope, showsAll ? { ...noCriteria, blockValue: criteria.blockValue } : criteria),
    load: (body, page) => load({ page }, body),
  })
  // The flag is reset once it is noticed. Otherwise a second change with the same `reload` value
  // would look like no change.
  useFlagEffect(
    !!criteria.reload,
    () => dispatch(actions.setReload()),
    () => {
      setShowsAll(criteria.reload === 'all')
      list.refresh()
    },
  )
  const find = () => {
    setShowsAll(false)
    list.retryPress()
  }
  return (
    <RecordTab
      {...list}
      {...tab}
      emptyText={translate('no_data')}
      onRefresh={() => {
        // `showsAll` needs no update here: once the criteria are emptied except for the division,
        // both of its values lead to the same criteria.
        dispatch(actions.setRefreshList())
        list.retryPress()
      }}
      retryPress={find}
      rows={latestFirst(list.rows, codeOf)}
      search={
        <RecordSearch
          {...search}
          criteria={criteria}
          onChange={change => dispatch(actions.setCriteria(change))}
          onSearch={find}
        />
      }
    />
  )
}
