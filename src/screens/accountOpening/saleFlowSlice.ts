import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { saleApi } from './saleApi'
import { saleFlowApi } from './saleFlowApi'
import type { BranchRM, Country, OfferedNumber, OnboardingAccount, ServicePackage } from './saleFlowTypes'

/** What belongs to one opening file, from its hand-over until the wizard is left. */
const emptyFlow = {
  account: {} as OnboardingAccount,
  /** What the customer check was last asked about. */
  taxCode: '',

  isBeatifulAccount: false,
  beautifulAccount: '',
  /** Without VAT: the fee of the schedule and the one agreed with the customer, as typed. */
  accountPrice: '',
  accountPriceInput: '',

  /** What the last screening for financial crime said. */
  statusCheckRisk: undefined as string | undefined,
  statusCheckRiskMessage: '',
}

const initialState = {
  ...emptyFlow,
  /** Why files were blocked when they were last screened, by their ids. */
  blockedAccounts: {} as Record<string, string>,
  servicePackage: [] as ServicePackage[],
  rmByBranch: [] as BranchRM[],
  countries: [] as Country[],
}

/** Loads the lists that the wizard's fields choose from, those that are not there yet. */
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
    /** Takes the number that an opening file already holds. */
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
    /** Without a reason the file is free. */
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

/** A file in which the screening has found something: it can be looked at and left, nothing else. */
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
