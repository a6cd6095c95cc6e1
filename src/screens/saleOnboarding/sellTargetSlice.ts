import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SellTargetDetail, TargetSearchBody, TargetUpdateRequest } from './saleTypes'

const initialState = {
  /** What the list was last searched for; without it nothing yet. */
  requestSearchTarget: undefined as TargetSearchBody | undefined,
  /** While it is up, the list is asked to start over. */
  checkSearch: false,

  /** The open target while it is being changed. */
  updateRequest: undefined as TargetUpdateRequest | undefined,
  /** What has been saved of the open target since it was loaded. */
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
