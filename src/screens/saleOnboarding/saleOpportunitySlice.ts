import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { searchReducers, searchState } from './criteria'
import { type RuleScope, ruleScopeOf } from './ruleScope'

/** Indexes of the tabs in the component `SaleManager`. The route `SaleManager` numbers its panes differently. */
export const saleTabs = { opportunities: 0, targets: 1, sales: 2 }

/**
 * Holds the selected tab, the search criteria for opportunities, and the divisions, branches and RMs that the
 * user's permission rules allow.
 */
export const saleOpportunitySlice = createSlice({
  name: 'saleOpportunity',
  initialState: { ...searchState, ...ruleScopeOf([], [], [], []), tabIndex: saleTabs.opportunities },
  reducers: {
    ...searchReducers,
    setSaleManageTab(state, { payload }: PayloadAction<number>) {
      state.tabIndex = payload
    },
    setRuleScope(state, { payload }: PayloadAction<RuleScope>) {
      Object.assign(state, payload)
    },
  },
})

export const { setSaleManageTab, setRuleScope } = saleOpportunitySlice.actions
