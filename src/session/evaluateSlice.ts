import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** Identifies the app feature that the user rates. */
  value: '',
  /** True while the survey is open, despite the property's name. */
  reloading: false,
}

/** State of the satisfaction survey. */
const evaluateSlice = createSlice({
  name: 'appEvaluateSlice',
  initialState,
  reducers: {
    getValueE(state, { payload }: PayloadAction<string>) {
      state.value = payload
    },
    getReloading(state, { payload }: PayloadAction<boolean>) {
      state.reloading = payload
    },
  },
})

export const { getValueE, getReloading } = evaluateSlice.actions
export const evaluateReducer = evaluateSlice.reducer
