import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const overlaySlice = createSlice({
  name: 'overlay',
  // Selects what the drawer shows: "BIRTHDAY" for birthdays, "BELL" for notifications, anything else for the
  // bank's tools.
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
