import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { saleApi } from './saleApi'
import { saleFlowApi } from './saleFlowApi'
import type { BranchRM, Country, OfferedNumber, OnboardingAccount, ServicePackage } from './saleFlowTypes'

/** Initial state of an account-opening request. Restored when the wizard closes. */
const emptyFlow = {
  account: {} as OnboardingAccount,
  /** The customer's tax code, or the search text that the user entered to find the customer. */
  taxCode: '',

  isBeatifulAccount: false,
  beautifulAccount: '',
  /** `accountPrice` is the list price of the vanity account number. `accountPriceInput` is the agreed fee. */
  accountPrice: '',
  accountPriceInput: '',

  /** Result of the last financial crime screening. */
  statusCheckRisk: undefined as string | undefined,
  statusCheckRiskMessage: '',
}

const initialState = {
  ...emptyFlow,
  /** Maps the id of each blocked account-opening request to the reason for the block. */
  blockedAccounts: {} as Record<string, string>,
  servicePackage: [] as ServicePackage[],
  rmByBranch: [] as BranchRM[],
  countries: [] as Country[],
}

/** Loads the service packages, RMs and countries for the wizard, unless they are already loaded. */
export const getServicePackageAndRMByBranchAndCountry = createAppAsyncThunk(
  'saleFlowSlice/getServicePackageAndRMByBranchAndCountry',
  async (_, { dispatch, getState }) => {
    const { servicePackage, rmByBranch, countries } = getState().saleFlowState
    if (servicePackage.length === 0) dispatch(setServicePackage(await saleFlowApi.getServicePackageAPI()))
    if (rmByBranch.length === 0) dispatch(setRMByBranch(await saleApi.fetchRMByBranch()))
    if (countries.length === 0) dispatch(setCountry(await saleApi.fetchCountry()))
  },
)

const saleFlowSlice = createSlice({
  name: 'saleFlow',
  initialState,
  reducers: {
    setAccount(state, { payload }: PayloadAction<OnboardingAccount>) {
      state.account = payload
    },
    clearSaleFlowState: state => ({ ...state, ...emptyFlow }),
    setTaxCode(state, { payload }: PayloadAction<string>) {
      state.taxCode = payload
    },

    setBeautifulAccount(state, { payload }: PayloadAction<boolean>) {
      state.isBeatifulAccount = payload
    },
    setSelectedAccount(state, { payload }: PayloadAction<OfferedNumber>) {
      state.beautifulAccount = payload.accountId
      state.accountPrice = String(payload.priceNonVAT ?? '')
    },
    /** Selects the vanity account number that is already saved in the account-opening request. */
    setSelectedBeautifulAccount(state, { payload }: PayloadAction<OnboardingAccount>) {
      state.beautifulAccount = payload.accountNumberBeautiful ?? ''
      state.accountPrice = payload.accountPrice ?? ''
      state.accountPriceInput = payload.accountPriceInput ?? ''
    },
    setAccountPriceInput(state, { payload }: PayloadAction<string>) {
      state.accountPriceInput = payload
    },
    clearChooseAccountState(state) {
      state.beautifulAccount = ''
      state.accountPrice = ''
      state.accountPriceInput = ''
      state.statusCheckRisk = undefined
      state.statusCheckRiskMessage = ''
    },

    setStatusCheckRisk(state, { payload }: PayloadAction<string>) {
      state.statusCheckRisk = payload
    },
    setStatusCheckRiskMessage(state, { payload }: PayloadAction<string>) {
      state.statusCheckRiskMessage = payload
    },
    /** Marks an account-opening request as blocked, or as not blocked if `reason` is omitted. */
    setBlockedAccount(state, { payload }: PayloadAction<{ id: string | number; reason?: string }>) {
      if (payload.reason === undefined) delete state.blockedAccounts[payload.id]
      else state.blockedAccounts[payload.id] = payload.reason
    },

    setServicePackage(state, { payload }: PayloadAction<ServicePackage[]>) {
      state.servicePackage = payload
    },
    setRMByBranch(state, { payload }: PayloadAction<BranchRM[]>) {
      state.rmByBranch = payload
    },
    setCountry(state, { payload }: PayloadAction<Country[]>) {
      state.countries = payload
    },
  },
})

/**
 * Whether the financial crime screening has blocked the customer. If so, the account-opening request can't be
 * signed or submitted.
 */
export const selectIsBlocked = ({ saleFlowState }: RootState) =>
  AppConstants.OFSSA_BLOCK_STATUS.some(status => status === saleFlowState.statusCheckRisk)

export const {
  setAccount,
  clearSaleFlowState,
  setTaxCode,
  setBeautifulAccount,
  setSelectedAccount,
  setSelectedBeautifulAccount,
  setAccountPriceInput,
  clearChooseAccountState,
  setStatusCheckRisk,
  setStatusCheckRiskMessage,
  setBlockedAccount,
  setServicePackage,
  setRMByBranch,
  setCountry,
} = saleFlowSlice.actions
export const saleFlowReducer = saleFlowSlice.reducer
