import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Reload signals: whoever logs an activity raises one, the panel that shows the log lowers it after its load. */
const potentialCustomerSlice = createSlice({
  name: 'potentialCustomer',
  initialState: { loadActivity: false, loadActivityV2: false, loadKHTN: false },
  reducers: {
    loadLogActivity(state, { payload }: PayloadAction<{ loadActivity: boolean }>) {
      state.loadActivity = payload.loadActivity
    },
    loadLogActivityV2(state, { payload }: PayloadAction<{ loadActivity: boolean }>) {
      state.loadActivityV2 = payload.loadActivity
    },
    load_KHTN(state, { payload }: PayloadAction<{ loadKHTN: boolean }>) {
      state.loadKHTN = payload.loadKHTN
    },
  },
})

export const { loadLogActivity, loadLogActivityV2, load_KHTN } = potentialCustomerSlice.actions
export const potentialCustomerReducer = potentialCustomerSlice.reducer
