import type { PayloadAction } from '@reduxjs/toolkit'
import { AppConstants } from '#/utils/constants'

const { ADVANCE_SEARCH_TYPE, QUICKSEARCH_TYPE } = AppConstants

/** What opportunities, targets and sales are all searched by. */
export const noCriteria = {
  /** The code of the record itself. */
  codeKeywordSearch: '',
  status: '',
  blockValue: '',
  /** Whether the keyword shows, and counts. */
  advanceSearch: false,
  /** What the keyword is: a customer code or a registration number. */
  adSearchType: QUICKSEARCH_TYPE.CUSTOMER_CODE as string,
  adKeywordSearch: '',
}

export type Criteria = typeof noCriteria

/** The criteria as they count for a search. */
export function sentCriteria({ codeKeywordSearch, status, ...advanced }: Criteria) {
  const { advanceSearch, adSearchType, adKeywordSearch } = advanced
  const keywordAs = (type: string) => (advanceSearch && adSearchType === type ? adKeywordSearch : '')
  return {
    code: codeKeywordSearch,
    customerCode: keywordAs(QUICKSEARCH_TYPE.CUSTOMER_CODE),
    registrationNumber: keywordAs(QUICKSEARCH_TYPE.BUSINESS_REGISTRATION_NUMBER),
    status: status === ADVANCE_SEARCH_TYPE.ALL ? '' : status,
  }
}

/** What a list is asked to show anew after a change: what its panel says, or all records of its block. */
type Reload = 'searched' | 'all' | undefined

/** Criteria that outlive their panel. */
export const searchState = { ...noCriteria, reload: undefined as Reload }

type SearchState = typeof searchState

export const searchReducers = {
  setCriteria(state: SearchState, { payload }: PayloadAction<Partial<Criteria>>) {
    Object.assign(state, payload)
  },
  /** Empties everything but the block. */
  setRefreshList(state: SearchState) {
    Object.assign(state, noCriteria, { blockValue: state.blockValue })
  },
  setReload(state: SearchState, { payload }: PayloadAction<Reload>) {
    state.reload = payload
  },
}
