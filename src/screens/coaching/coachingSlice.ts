import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const coachingSlice = createSlice({
  name: 'coaching',
  initialState: { currentCoachingTab: 0 },
  reducers: {
    setCurrentCoachingTab(state, { payload }: PayloadAction<number>) {
      state.currentCoachingTab = payload
    },
  },
})

export const { setCurrentCoachingTab } = coachingSlice.actions
export const coachingReducer = coachingSlice.reducer
