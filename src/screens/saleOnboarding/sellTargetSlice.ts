import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SellTargetDetail, TargetSearchBody, TargetUpdateRequest } from './saleTypes'

const initialState = {
  /** Criteria of the last search. Undefined before the first search. */
  requestSearchTarget: undefined as TargetSearchBody | undefined,
  /** Setting this to true reloads the list of targets. */
  checkSearch: false,

  /** The values in the form for editing a target. Undefined while no target is being edited. */
  updateRequest: undefined as TargetUpdateRequest | undefined,
  /** Values that the user saved after the target was loaded. They replace the loaded values. */
  targetInfo: {} as SellTargetDetail,
}

const sellTargetSlice = createSlice({
  name: 'sellTarget',
  initialState,
  reducers: {
    setRequestSearch(state, { payload }: PayloadAction<TargetSearchBody>) {
      state.requestSearchTarget = payload
    },
    setCheckSearch(state, { payload }: PayloadAction<boolean>) {
      state.checkSearch = payload
    },
    setUpdateRequest(state, { payload }: PayloadAction<TargetUpdateRequest>) {
      state.updateRequest = payload
    },
    saveTarget(state, { payload }: PayloadAction<SellTargetDetail>) {
      state.targetInfo = payload
      state.updateRequest = undefined
    },
    closeTarget(state) {
      state.targetInfo = {}
      state.updateRequest = undefined
    },
  },
})

export const { setRequestSearch, setCheckSearch, setUpdateRequest, saveTarget, closeTarget } =
  sellTargetSlice.actions
export const sellTargetReducer = sellTargetSlice.reducer
