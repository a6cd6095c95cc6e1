import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The opportunity list's criteria; `customerTypeMerge` is its block. */
const saleOpportunityFilterSlice = createSlice({
  name: 'saleOpportunityState',
  initialState: { customerTypeMerge: 'SME' },
  reducers: {
    getCustomerTypeMerge(state, { payload }: PayloadAction<string>) {
      state.customerTypeMerge = payload
    },
  },
})

export const { getCustomerTypeMerge } = saleOpportunityFilterSlice.actions
export const saleOpportunityFilterReducer = saleOpportunityFilterSlice.reducer
