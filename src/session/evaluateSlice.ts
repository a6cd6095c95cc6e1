import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = { value: '', reloading: false }

/**
 * State of the satisfaction survey. `value` identifies the app feature that the user rates. `reloading` is
 * true while the survey is open.
 */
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
