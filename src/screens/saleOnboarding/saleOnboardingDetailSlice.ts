import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** True while the user edits a sale. */
  enableUpdate: false,
  /** The newly selected status, or "" if the user hasn't selected one. */
  updateStatus: '',
}

const saleOnboardingDetailSlice = createSlice({
  name: 'saleOnboardingDetail',
  initialState,
  reducers: {
    setEnableUpdate: (_, { payload }: PayloadAction<boolean>) => ({ ...initialState, enableUpdate: payload }),
    setStatusUpdate(state, { payload }: PayloadAction<string>) {
      state.updateStatus = payload
    },
  },
})

export const { setEnableUpdate, setStatusUpdate } = saleOnboardingDetailSlice.actions
export const saleOnboardingDetailReducer = saleOnboardingDetailSlice.reducer
