import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { searchReducers, searchState } from './criteria'
import { type RuleScope, ruleScopeOf } from './ruleScope'

/** The tabs, from left to right. */
export const saleTabs = { opportunities: 0, targets: 1, sales: 2 }

/** The chosen tab, what the user's title rules let all tabs show, and what the opportunities are searched by. */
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
