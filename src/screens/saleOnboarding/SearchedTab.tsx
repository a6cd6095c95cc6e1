import type { ComponentProps } from 'react'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { type RootState, store } from '#/store/store'
import type { searchState } from './criteria'
import { latestFirst } from './latestFirst'
import { RecordSearch } from './RecordSearch'
import { RecordTab } from './RecordTab'
import type { saleOnboardingSlice } from './saleOnboardingSlice'
import type { saleOpportunitySlice } from './saleOpportunitySlice'
import type { RecordPage } from './saleTypes'
import { useRecordList } from './useRecordList'

type Props<Body, Row> = {
  /** What the records are searched by, and the actions of the slice that holds it. */
  criteria: typeof searchState
  actions: typeof saleOpportunitySlice.actions | typeof saleOnboardingSlice.actions
  search: Pick<ComponentProps<typeof RecordSearch>, 'codeLabel' | 'statuses' | 'statusLabel'>
  read: (state: RootState, isOpening: boolean) => Body
  load: (query: { page: number }, body: Body) => Promise<RecordPage<Row>>
  codeOf: (row: Row) => string
} & Pick<ComponentProps<typeof RecordTab<Row>>, 'onAdd' | 'renderRow'>

/** The records of a tab, the latest first. What they are searched by is still there at the next visit. */
export function SearchedTab<Body, Row>({ criteria, actions, search, ...records }: Props<Body, Row>) {
  const { read, load, codeOf, ...tab } = records
  const dispatch = useAppDispatch()
  const list = useRecordList({
    read: isOpening => read(store.getState(), isOpening),
    load: (body, page) => load({ page }, body),
    isChanged: criteria.checkSearch,
    onReload: () => dispatch(actions.setCheckSearch(false)),
  })
  return (
    <RecordTab
      {...list}
      {...tab}
      emptyText={translate('no_data')}
      onRefresh={() => {
        dispatch(actions.setRefreshList())
        list.retryPress()
      }}
      rows={latestFirst(list.rows, codeOf)}
      search={
        <RecordSearch
          {...search}
          criteria={criteria}
          onChange={change => dispatch(actions.setCriteria(change))}
          onSearch={list.retryPress}
        />
      }
    />
  )
}
