import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** Whether the open sale is being changed. */
  enableUpdate: false,
  /** The status chosen for it; empty for none yet. */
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
