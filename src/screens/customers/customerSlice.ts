/*
 * Keeps three independent values in the store. Each action replaces one and leaves the others, so
 * setting another customer code resets neither the keyword nor the loading flag. The assignments
 * are made on Immer's draft.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The customer on screen. */
const customerSlice = createSlice({
  name: 'customer',
  initialState: { customerCode: '', keyword: '', loadingDetail: false },
  reducers: {
    setCustomerCode(state, { payload }: PayloadAction<string>) {
      state.customerCode = payload
    },
    setKeyword(state, { payload }: PayloadAction<string>) {
      state.keyword = payload
    },
    setLoadingDetail(state, { payload }: PayloadAction<boolean>) {
      state.loadingDetail = payload
    },
  },
})

export const { setCustomerCode, setKeyword, setLoadingDetail } = customerSlice.actions
export const customerReducer = customerSlice.reducer
