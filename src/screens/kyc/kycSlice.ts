import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { newestOnly } from '#/api/newestOnly'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { kycApi } from './kycApi'
import type { KycCustomerInfo, KycHistory } from './kycTypes'

const takeTurn = newestOnly()

/** Loads the KYC history of a customer. If requests overlap, only the response to the newest one is used. */
export const fetchKycData = createAppAsyncThunk(
  'kycList/fetchKycData',
  async (customerCode: string, { abort }) => {
    const isNewest = takeTurn()
    return customerCode ? kycApi.getKycHistory(customerCode).finally(() => isNewest() || abort()) : null
  },
)

/** The server has no status code for an unknown customer, so check the error message. */
export const isUnknownCustomer = (message = '') =>
  ['Khách hàng không tồn tại', 'The customer does not exist'].some(text => message.includes(text))

const noHistory: KycHistory = { kycResponseDTOs: [] }

const initialState = {
  /** Customer code in the search field. */
  customerCode: '',
  dataKyc: noHistory,
  isLoading: false,
  /** If true, the button for a new KYC is disabled. The name `showError` is misleading. */
  showError: true,
  errorString: '',
  /** The wizard creates a KYC record for this customer. */
  customerInfo: {} as KycCustomerInfo,
  /** 0 shows the customer search and the KYC history, 1 shows the KYC wizard. */
  tabIndex: 0,
}

const kycSlice = createSlice({
  name: 'kycList',
  initialState,
  reducers: {
    setCustomerCode(state, { payload }: PayloadAction<string>) {
      state.customerCode = payload
    },
    setCustomerInfo(state, { payload }: PayloadAction<KycCustomerInfo>) {
      state.customerInfo = payload
    },
    setTabIndex(state, { payload }: PayloadAction<number>) {
      state.tabIndex = payload
    },
  },
  extraReducers: builder => {
    builder
      .addCase(fetchKycData.pending, state => {
        Object.assign(state, { dataKyc: noHistory, isLoading: true, showError: true, errorString: '' })
      })
      .addCase(fetchKycData.fulfilled, (state, { payload }) => {
        Object.assign(state, { dataKyc: payload ?? noHistory, isLoading: false, showError: !payload })
      })
      .addCase(fetchKycData.rejected, (state, { meta, error: { message = '' } }) => {
        if (meta.aborted) return
        Object.assign(state, { isLoading: false, errorString: isUnknownCustomer(message) ? '' : message })
      })
  },
})

export const { setCustomerCode, setCustomerInfo, setTabIndex } = kycSlice.actions
export const kycReducer = kycSlice.reducer
