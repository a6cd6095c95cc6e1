import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = { value: '', reloading: false }

/** Which function the satisfaction survey rates, and whether it shows. */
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
