import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ShareholderDTO } from './contactListTypes'

const initialState = {
  /** By tax code, so that no company is shown with the owners of another. */
  shareholder: {} as Record<string, ShareholderDTO[]>,
}

const contactListSlice = createSlice({
  name: 'contactList',
  initialState,
  reducers: {
    setShareholder(state, { payload }: PayloadAction<{ taxCode: string; shareholder: ShareholderDTO[] }>) {
      state.shareholder = { ...state.shareholder, [payload.taxCode]: payload.shareholder }
    },
  },
})

export const { setShareholder } = contactListSlice.actions
export const contactListReducer = contactListSlice.reducer
