import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Raised by the questionnaire when it has changed an opportunity: the detail below it loads again. */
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
