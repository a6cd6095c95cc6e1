import { createSlice } from '@reduxjs/toolkit'

/** No screen uses this state yet. */
const warningSlice = createSlice({
  name: 'warning',
  initialState: { responseError: { error: '' } },
  reducers: {},
})

export const warningReducer = warningSlice.reducer
