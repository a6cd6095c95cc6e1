import { createSlice } from '@reduxjs/toolkit'
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import type { OnboardingAccount } from './saleFlowTypes'

/** What the back end finds in an opening file: pages, then papers. A paper it says nothing about is not asked for. */
export type ProfileValidation = {
  chooseAccount?: boolean | null
  companyInfo?: boolean | null
  chooseRole?: boolean | null

  businessRegistration?: boolean | null
  serviceContract?: boolean | null
  appointmentDecision?: boolean | null
  authorizationLetter?: boolean | null
  commitmentFormChiefAccountant?: boolean | null
  usbca?: boolean | null
  businessPremisesPhoto?: boolean | null

  onBoardingAccountDTO?: OnboardingAccount | null
}

export const saleValidateProfileApi = {
  validateFile: (params: { onBoardingAccountId?: number }) =>
    apiClient.get<ProfileValidation>(ApiEndpoints.MS_SALE.VALIDATE_ONBOARDING_ACCOUNT, params, {
      timeout: 10_000,
    }),
}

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
  extraReducers: builder =>
    builder
      .addCase(validateProfile.pending, state => {
        state.loading = true
      })
      .addCase(validateProfile.fulfilled, (_, { payload }) => ({ ...initialState, data: payload }))
      .addCase(validateProfile.rejected, (state, { error }) => {
        state.loading = false
        state.responseError = { error: error.message }
      }),
})

export const saleValidateProfileReducer = saleValidateProfileSlice.reducer
