import { createSlice } from '@reduxjs/toolkit'

/** The failure of the saving warnings; no load writes it so far. */
const warningSlice = createSlice({
  name: 'warning',
  initialState: { responseError: { error: '' } },
  reducers: {},
})

export const warningReducer = warningSlice.reducer
