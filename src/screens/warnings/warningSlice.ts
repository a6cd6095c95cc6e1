import { createSlice } from '@reduxjs/toolkit'

/** Not used yet. */
const warningSlice = createSlice({
  name: 'warning',
  initialState: { responseError: { error: '' } },
  reducers: {},
})

export const warningReducer = warningSlice.reducer
