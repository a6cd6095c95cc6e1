import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Which of the user card's three buttons opened the utility drawer: "", "UTILITIES", "BIRTHDAY" or "BELL". */
const overlaySlice = createSlice({
  name: 'overlay',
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
