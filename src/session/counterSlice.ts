import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** `checkMTK` is true if the user must still provide documents for a customer's KYC check. */
const counterSlice = createSlice({
  name: 'counter',
  initialState: { checkMTK: false },
  reducers: {
    setCheckMTK(state, { payload }: PayloadAction<boolean>) {
      state.checkMTK = payload
    },
  },
})

export const { setCheckMTK } = counterSlice.actions
export const counterReducer = counterSlice.reducer
