import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What the tabs of the dashboard share; `TypeDashboard` is the block that all of them show. */
const dashboardSlice = createSlice({
  name: 'dashboardChart',
  initialState: { TypeDashboard: '' },
  reducers: {
    setTypeDashboard(state, { payload }: PayloadAction<string>) {
      state.TypeDashboard = payload
    },
  },
})

export const { setTypeDashboard } = dashboardSlice.actions
export const dashboardReducer = dashboardSlice.reducer
