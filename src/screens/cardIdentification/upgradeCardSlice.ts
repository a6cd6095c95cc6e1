import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CardCustomerInfo, CardIdentificationRequest, CardRegistrationQuery } from './upgradeCardTypes'

type UpgradeCardState = {
  customerInfo: CardCustomerInfo
  /** True until the wizard has loaded its data. */
  loadingInfo: boolean
  /** The card-linking request that is being edited in the wizard. */
  saveInfo: CardIdentificationRequest
  /** The last query for the list of card-linking requests. */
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
    /** Clears the wizard's data, but keeps the query for the list of card-linking requests. */
    clearState: ({ fetchListIdentificationRequest }) => ({ ...initialState, fetchListIdentificationRequest }),
  },
})

export const { setCustomerInfo, setSavedInfo, setLoadingInfo, setFetchRequest, clearState } =
  upgradeCardSlice.actions
export const upgradeCardReducer = upgradeCardSlice.reducer
