import type { PayloadAction } from '@reduxjs/toolkit'
import { AppConstants } from '#/utils/constants'

const { ADVANCE_SEARCH_TYPE, QUICKSEARCH_TYPE } = AppConstants

/** Empty search criteria for opportunities, targets and sales. */
export const noCriteria = {
  /** Code of the opportunity, target or sale. */
  codeKeywordSearch: '',
  status: '',
  blockValue: '',
  /** If true, the search panel has a second text field, whose text is `adKeywordSearch`. */
  advanceSearch: false,
  /** Type of `adKeywordSearch`: a customer code or a business registration number. */
  adSearchType: QUICKSEARCH_TYPE.CUSTOMER_CODE as string,
  adKeywordSearch: '',
}

export type Criteria = typeof noCriteria

/** Returns the criteria as the server expects them. Unused criteria are "". */
export function toServerCriteria({ codeKeywordSearch, status, ...advanced }: Criteria) {
  const { advanceSearch, adSearchType, adKeywordSearch } = advanced
  const keywordFor = (type: string) => (advanceSearch && adSearchType === type ? adKeywordSearch : '')
  return {
    code: codeKeywordSearch,
    customerCode: keywordFor(QUICKSEARCH_TYPE.CUSTOMER_CODE),
    registrationNumber: keywordFor(QUICKSEARCH_TYPE.BUSINESS_REGISTRATION_NUMBER),
    status: status === ADVANCE_SEARCH_TYPE.ALL ? '' : status,
  }
}

/**
 * Which records the list loads after a change: "searched" for the search results, "all" for all records of
 * the division.
 */
type Reload = 'searched' | 'all' | undefined

/** Initial state of the slices that keep search criteria between visits. */
export const searchState = { ...noCriteria, reload: undefined as Reload }

type SearchState = typeof searchState

export const searchReducers = {
  setCriteria(state: SearchState, { payload }: PayloadAction<Partial<Criteria>>) {
    Object.assign(state, payload)
  },
  /** Resets all criteria except the division. */
  setRefreshList(state: SearchState) {
    Object.assign(state, noCriteria, { blockValue: state.blockValue })
  },
  setReload(state: SearchState, { payload }: PayloadAction<Reload>) {
    state.reload = payload
  },
}
