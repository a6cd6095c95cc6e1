import type { PayloadAction } from '@reduxjs/toolkit'
import { AppConstants } from '#/utils/constants'

const { ADVANCE_SEARCH_TYPE, QUICKSEARCH_TYPE } = AppConstants

/** Empty search criteria for opportunities, targets and sales. */
export const noCriteria = {
  /** Search text: the code of an opportunity, a sales target or a sale. */
  codeKeywordSearch: '',
  status: '',
  blockValue: '',
  /** If true, the search panel has a second text field, whose content is stored in `adKeywordSearch`. */
  advanceSearch: false,
  /** Whether `adKeywordSearch` is a customer code or a business registration number. */
  adSearchType: QUICKSEARCH_TYPE.CUSTOMER_CODE as string,
  adKeywordSearch: '',
}

export type Criteria = typeof noCriteria

/** Converts the search criteria to the server's format. */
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
 * What to load after a record was added or changed: the search results, or all records of the selected
 * division.
 */
type Reload = 'searched' | 'all' | undefined

/** Initial search state of the lists of opportunities and sales. */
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
