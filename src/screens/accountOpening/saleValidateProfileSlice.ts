/*
 * Asks the server which parts of an account-opening request are complete, and keeps the latest
 * answer in the store. `validateProfile` sends the request, and the reducers follow its progress.
 * A caller can also unwrap the dispatched thunk to get the answer or the error directly, as
 * `useProfileCheck` does.
 */
import { createSlice } from '@reduxjs/toolkit'
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asRecord, maybe, maybeFlag } from '#/api/readers'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { asOnboardingAccount, type StoredId } from './saleFlowTypes'

/** Whether each part of the account-opening request is complete. */
const asProfileValidation = asRecord({
  chooseAccount: maybeFlag,
  companyInfo: maybeFlag,
  chooseRole: maybeFlag,

  businessRegistration: maybeFlag,
  serviceContract: maybeFlag,
  appointmentDecision: maybeFlag,
  authorizationLetter: maybeFlag,
  commitmentFormChiefAccountant: maybeFlag,
  usbca: maybeFlag,
  businessPremisesPhoto: maybeFlag,

  onBoardingAccountDTO: maybe(asOnboardingAccount),
})
type ProfileValidation = ReturnType<typeof asProfileValidation>

export const saleValidateProfileApi = {
  validateFile: (params: { onBoardingAccountId: StoredId }) =>
    apiClient
      .get(ApiEndpoints.MS_SALE.VALIDATE_ONBOARDING_ACCOUNT, params, {
        timeout: 10_000,
      })
      .then(asProfileValidation),
}

/**
 * The thunk is rejected if the request fails or times out, and also if `asProfileValidation`
 * throws on the reply.
 */
export const validateProfile = createAppAsyncThunk(
  'saleValidateProfileSlice/validateProfile',
  saleValidateProfileApi.validateFile,
)

const initialState = {
  data: {} as ProfileValidation,
  loading: false,
  responseError: { error: '' },
}

const saleValidateProfileSlice = createSlice({
  name: 'saleValidateProfile',
  initialState,
  reducers: {},
  // Success starts again from `initialState`, which ends the loading and removes an earlier error
  // in one step. While a new check is pending, the previous data and error remain.
  extraReducers: builder =>
    builder
      .addCase(validateProfile.pending, state => {
        state.loading = true
      })
      .addCase(validateProfile.fulfilled, (_, { payload }) => ({ ...initialState, data: payload }))
      .addCase(validateProfile.rejected, (state, { error }) => {
        // `data` is kept, so after a failure it still describes the last successful check.
        state.loading = false
        state.responseError = { error: error.message }
      }),
})

export const saleValidateProfileReducer = saleValidateProfileSlice.reducer
