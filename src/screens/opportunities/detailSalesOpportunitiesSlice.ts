import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Setting `checkQuestionnaire` to true reloads the detail screen of the opportunity. */
const detailSalesOpportunitiesSlice = createSlice({
  name: 'detailSalesOpportunitiesSlice',
  initialState: { checkQuestionnaire: false },
  reducers: {
    getCheckQuestionnaire(state, { payload }: PayloadAction<boolean>) {
      state.checkQuestionnaire = payload
    },
  },
})

export const { getCheckQuestionnaire } = detailSalesOpportunitiesSlice.actions
export const detailSalesOpportunitiesReducer = detailSalesOpportunitiesSlice.reducer
