import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const overlaySlice = createSlice({
  name: 'overlay',
  // What the drawer shows: "BIRTHDAY", "BELL" (the notifications) or "UTILITIES" (the bank's rates and fees).
  initialState: { utilitySelected: '' },
  reducers: {
    setUtilitySelected(state, { payload }: PayloadAction<string>) {
      state.utilitySelected = payload
    },
    clearDataOverlay(state) {
      state.utilitySelected = ''
    },
  },
})

export const { setUtilitySelected, clearDataOverlay } = overlaySlice.actions
export const overlayReducer = overlaySlice.reducer
