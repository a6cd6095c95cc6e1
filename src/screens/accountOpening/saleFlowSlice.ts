import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { saleApi } from './saleApi'
import { saleFlowApi } from './saleFlowApi'
import type {
  BranchRM,
  Country,
  NumberGroup,
  OfferedNumber,
  OnboardingAccount,
  ServicePackage,
} from './saleFlowTypes'

/** What belongs to one opening file, from its hand-over until the wizard is left. */
const emptyFlow = {
  account: {} as OnboardingAccount,
  /** What the customer check was last asked about. */
  taxCode: '',
  /** Over the page of the account number while the choice is sent. */
  isLoadingFullScreen: false,

  // The choice of the account number
  isBeatifulAccount: false,
  beautifulAccount: '',
  /** Without VAT: the fee of the schedule and the one agreed with the customer, as typed. */
  accountPrice: '',
  accountPriceInput: '',

  // The search for beautiful numbers
  listLength: ['13'],
  expectedString: '',
  isShowCost: true,
  currentLengthTab: '',
  listAccount: [] as NumberGroup[],
  loadingBeautifulAccount: false,
  beautifulAccountError: '',

  // The last screening for financial crime
  statusCheckRisk: undefined as string | undefined,
  statusCheckRiskMessage: '',
}

const initialState = {
  ...emptyFlow,
  transactionId: '',
  applicationID: '',
  servicePackage: [] as ServicePackage[],
  rmByBranch: [] as BranchRM[],
  countries: [] as Country[],
  loadingCommon: false,
  errorCommon: undefined as AppError | undefined,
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
    setLoadingFullScreen(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingFullScreen = payload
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

    /** Ticks a length, or takes its tick away. */
    setListLength(state, { payload }: PayloadAction<string>) {
      const others = state.listLength.filter(length => length !== payload)
      state.listLength = others.length < state.listLength.length ? others : [...others, payload]
    },
    setExpectedString(state, { payload }: PayloadAction<string>) {
      state.expectedString = payload
    },
    setShowCost(state, { payload }: PayloadAction<boolean>) {
      state.isShowCost = payload
    },
    setCurrentLengthTab(state, { payload }: PayloadAction<string>) {
      state.currentLengthTab = payload
    },
    setListAccount(state, { payload }: PayloadAction<NumberGroup[]>) {
      state.listAccount = payload
    },
    setLoadingBeautifulAcc(state, { payload }: PayloadAction<boolean>) {
      state.loadingBeautifulAccount = payload
    },
    setErrorBeautifulAccount(state, { payload }: PayloadAction<string>) {
      state.beautifulAccountError = payload
    },

    setStatusCheckRisk(state, { payload }: PayloadAction<string>) {
      state.statusCheckRisk = payload
    },
    setStatusCheckRiskMessage(state, { payload }: PayloadAction<string>) {
      state.statusCheckRiskMessage = payload
    },
    setTransactionId(state, { payload }: PayloadAction<string>) {
      state.transactionId = payload
    },
    setApplicationId(state, { payload }: PayloadAction<string>) {
      state.applicationID = payload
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
  extraReducers: builder =>
    builder
      .addCase(getServicePackageAndRMByBranchAndCountry.pending, state => {
        state.loadingCommon = true
        state.errorCommon = undefined
      })
      .addCase(getServicePackageAndRMByBranchAndCountry.fulfilled, state => {
        state.loadingCommon = false
      })
      .addCase(getServicePackageAndRMByBranchAndCountry.rejected, (state, { error }) => {
        state.loadingCommon = false
        state.errorCommon = error
      }),
})

export const {
  setAccount,
  clearSaleFlowState,
  setTaxCode,
  setLoadingFullScreen,
  setBeautifulAccount,
  setSelectedAccount,
  setSelectedBeautifulAccount,
  setAccountPriceInput,
  clearChooseAccountState,
  setListLength,
  setExpectedString,
  setShowCost,
  setCurrentLengthTab,
  setListAccount,
  setLoadingBeautifulAcc,
  setErrorBeautifulAccount,
  setStatusCheckRisk,
  setStatusCheckRiskMessage,
  setTransactionId,
  setApplicationId,
  setServicePackage,
  setRMByBranch,
  setCountry,
} = saleFlowSlice.actions
export const saleFlowReducer = saleFlowSlice.reducer
