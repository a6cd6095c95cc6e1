import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CardCustomerInfo, CardIdentificationRequest, CardRegistrationQuery } from './upgradeCardTypes'

type UpgradeCardState = {
  customerInfo: CardCustomerInfo
  /** Raised until the wizard has its customer. */
  loadingInfo: boolean
  /** The request in the wizard's hands. */
  saveInfo: CardIdentificationRequest
  /** What the list of requests was last asked for. */
  fetchListIdentificationRequest: Partial<CardRegistrationQuery>
}

const initialState: UpgradeCardState = {
  customerInfo: { listReleaser: [] },
  loadingInfo: true,
  saveInfo: {},
  fetchListIdentificationRequest: {},
}

const upgradeCardSlice = createSlice({
  name: 'upgradeCard',
  initialState,
  reducers: {
    setCustomerInfo(state, { payload }: PayloadAction<CardCustomerInfo>) {
      state.customerInfo = payload
    },
    setSavedInfo(state, { payload }: PayloadAction<CardIdentificationRequest>) {
      state.saveInfo = payload
    },
    setLoadingInfo(state, { payload }: PayloadAction<boolean>) {
      state.loadingInfo = payload
    },
    setFetchRequest(state, { payload }: PayloadAction<CardRegistrationQuery>) {
      state.fetchListIdentificationRequest = payload
    },
    /** Forgets the wizard's work; the list keeps its filter. */
    clearState: ({ fetchListIdentificationRequest }) => ({ ...initialState, fetchListIdentificationRequest }),
  },
})

export const { setCustomerInfo, setSavedInfo, setLoadingInfo, setFetchRequest, clearState } =
  upgradeCardSlice.actions
export const upgradeCardReducer = upgradeCardSlice.reducer
