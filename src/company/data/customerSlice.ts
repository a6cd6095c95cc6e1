import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { AppConstants } from '#/utils/constants'
import type { BusinessSituationRowDTO, CustomerSituationDTO } from './businessSituationTypes'
import type { CostIncomeDTO } from './costIncomeTypes'
import type { CollateralInformationDTO, CreditInformationDTO } from './creditTypes'
import type { CustomerDetailDTO } from './customerDetailTypes'
import type { FinanceReportYearDTO, LeadFinanceReportDTO } from './financeReportTypes'
import type { ProductGroupTypeDTO, ServiceContractDetailDTO, ServiceProductGroupDTO } from './productTypes'
import type { CreditRatingDTO, RiskCollateralDTO } from './riskTypes'

/** Cached responses by customer code. `listUser` contains the keys of `listData`. */
export type CustomerCache<Answer> = { listData: Record<string, Answer>; listUser: string[] }

type CustomerRow = { customerCode: string; [field: string]: unknown }
type Store<Name extends string, Answer> = PayloadAction<{ customerCode: string } & Record<Name, Answer>>

const emptyCache = { listData: {}, listUser: [] }

const caches = {
  businessStatusCollection: emptyCache as CustomerCache<CustomerSituationDTO>,
  businessStatusCollectionV2: emptyCache as CustomerCache<BusinessSituationRowDTO[]>,
  businessStatusCollectionV3: emptyCache as CustomerCache<CustomerSituationDTO>,
  creditRatingCollection: emptyCache as CustomerCache<CreditRatingDTO>,
  /** Contract details by customer code, then by contract number. */
  productDetailCollection: emptyCache as CustomerCache<Record<string, ServiceContractDetailDTO>>,
  costCollection: emptyCache as CustomerCache<CostIncomeDTO>,
  collateralCollection: emptyCache as CustomerCache<CollateralInformationDTO>,
  /** Contracts by customer code, then by division (such as SME). */
  serviceProductCollection: emptyCache as CustomerCache<Record<string, ServiceProductGroupDTO[]>>,
  riskCollateralCollection: emptyCache as CustomerCache<RiskCollateralDTO[]>,
  /** Financial reports by customer code. For leads, the key is the tax code with the prefix "taxCode ". */
  financeReportCollection: emptyCache as CustomerCache<FinanceReportYearDTO[] | LeadFinanceReportDTO[]>,
  creditInfomation: emptyCache as CustomerCache<CreditInformationDTO>,
}

const list = {
  listCustomer: [] as CustomerRow[],
  count: 0,
  segment: [] as string[],
  status: '',
  keyword: '',
  searchType: AppConstants.QUICKSEARCH_TYPE.CUSTOMER_CODE as string,
  advanceSearch: false,
  sortAscending: true,
}

const noCustomer = { customerDetail: {} as CustomerDetailDTO, rmManagement: '' }

const initialState = {
  ...caches,
  ...list,
  /** The bank's product groups by division (such as SME). */
  productGroupType: {} as Record<string, ProductGroupTypeDTO[]>,
  /** Code of the customer that the user viewed last. */
  customerCode: '',
  ...noCustomer,
  loadingDetail: false,
  openQuickSearchType: false,
  openSegment: false,
  openStatus: false,
  currentTab: 0,
}

/**
 * Replaces a customer's cached data. Merging old and new data would keep rows that the server has deleted.
 */
function save<Answer>(cache: CustomerCache<Answer>, code: string, answer: Answer): CustomerCache<Answer> {
  const listData = { ...cache.listData, [code]: answer }
  return { listData, listUser: Object.keys(listData) }
}

function sort(rows: CustomerRow[], ascending: boolean) {
  const direction = ascending ? 1 : -1
  return [...rows].sort((a, b) => direction * (Number(a.customerCode) - Number(b.customerCode)))
}

const customerSlice = createSlice({
  name: 'customer',
  initialState,
  reducers: {
    setCostCollection(state, { payload }: Store<'costIncome', CostIncomeDTO>) {
      state.costCollection = save(state.costCollection, payload.customerCode, payload.costIncome)
    },
    setCacheCreditInfo(state, { payload }: Store<'creditInfo', CreditInformationDTO>) {
      state.creditInfomation = save(state.creditInfomation, payload.customerCode, payload.creditInfo)
    },
    setCacheCollateralInfo(state, { payload }: Store<'collateralInfo', CollateralInformationDTO>) {
      state.collateralCollection = save(
        state.collateralCollection,
        payload.customerCode,
        payload.collateralInfo,
      )
    },
    setCacheServiceProduct(
      state,
      {
        payload,
      }: PayloadAction<{ customerCode: string; blockCode: string; serviceProduct: ServiceProductGroupDTO[] }>,
    ) {
      const { customerCode, blockCode, serviceProduct } = payload
      const blocks = { ...state.serviceProductCollection.listData[customerCode], [blockCode]: serviceProduct }
      state.serviceProductCollection = save(state.serviceProductCollection, customerCode, blocks)
    },
    setCacheServiceProductDetail(
      state,
      {
        payload,
      }: PayloadAction<{ customerCode: string; contractNumber: string; detail: ServiceContractDetailDTO }>,
    ) {
      const { customerCode, contractNumber, detail } = payload
      const contracts = { ...state.productDetailCollection.listData[customerCode], [contractNumber]: detail }
      state.productDetailCollection = save(state.productDetailCollection, customerCode, contracts)
    },
    setCacheRiskCollateralData(state, { payload }: Store<'collateralData', RiskCollateralDTO[]>) {
      const { customerCode, collateralData } = payload
      state.riskCollateralCollection = save(state.riskCollateralCollection, customerCode, collateralData)
    },
    setFinanceReportCollection(
      state,
      { payload }: Store<'financeReport', FinanceReportYearDTO[] | LeadFinanceReportDTO[]>,
    ) {
      const { customerCode, financeReport } = payload
      state.financeReportCollection = save(state.financeReportCollection, customerCode, financeReport)
    },
    setCreditRatingsCollection(state, { payload }: Store<'creditRatings', CreditRatingDTO>) {
      state.creditRatingCollection = save(
        state.creditRatingCollection,
        payload.customerCode,
        payload.creditRatings,
      )
    },
    setBusinessStatusCollection(state, { payload }: Store<'businessStatus', CustomerSituationDTO>) {
      const { customerCode, businessStatus } = payload
      state.businessStatusCollection = save(state.businessStatusCollection, customerCode, businessStatus)
    },
    setBusinessStatusCollectionV2(state, { payload }: Store<'businessStatus', BusinessSituationRowDTO[]>) {
      const { customerCode, businessStatus } = payload
      state.businessStatusCollectionV2 = save(state.businessStatusCollectionV2, customerCode, businessStatus)
    },
    setBusinessStatusCollectionV3(state, { payload }: Store<'businessStatus', CustomerSituationDTO>) {
      const { customerCode, businessStatus } = payload
      state.businessStatusCollectionV3 = save(state.businessStatusCollectionV3, customerCode, businessStatus)
    },
    setProductGroupType(
      state,
      { payload }: PayloadAction<{ blockCode: string; productGroupType: ProductGroupTypeDTO[] }>,
    ) {
      const { blockCode, productGroupType } = payload
      state.productGroupType = { ...state.productGroupType, [blockCode]: productGroupType }
    },

    /** Selects a customer. Selecting another customer clears the loaded customer record. */
    setCustomerCode(state, { payload }: PayloadAction<string>) {
      return payload === state.customerCode ? state : { ...state, ...noCustomer, customerCode: payload }
    },
    setLoadingDetail(state, { payload }: PayloadAction<boolean>) {
      state.loadingDetail = payload
    },
    setCustomerDetail(
      state,
      { payload }: PayloadAction<{ customerDetail: CustomerDetailDTO; rmManagement: string }>,
    ) {
      state.customerDetail = payload.customerDetail
      state.rmManagement = payload.rmManagement
      state.loadingDetail = false
    },
    setCurrentDetailTab(state, { payload }: PayloadAction<number>) {
      state.currentTab = payload
    },

    fetchCustomer(state, { payload }: PayloadAction<CustomerRow[]>) {
      state.listCustomer = sort(payload, state.sortAscending)
    },
    fetchLoadmore(state, { payload }: PayloadAction<CustomerRow[]>) {
      state.listCustomer = sort([...state.listCustomer, ...payload], state.sortAscending)
    },
    sortCustomer(state, { payload }: PayloadAction<boolean>) {
      state.sortAscending = payload
      state.listCustomer = sort(state.listCustomer, payload)
    },
    setCount(state, { payload }: PayloadAction<number>) {
      state.count = payload
    },
    setStatus(state, { payload }: PayloadAction<string>) {
      state.status = payload
    },
    setSegment(state, { payload }: PayloadAction<string[]>) {
      state.segment = payload
    },
    setKeyword(state, { payload }: PayloadAction<string>) {
      state.keyword = payload
    },
    setSearchTypeValue(state, { payload }: PayloadAction<string>) {
      state.searchType = payload
    },
    setAdvancedSearch(state, { payload }: PayloadAction<boolean>) {
      state.advanceSearch = payload
    },
    setOpenQuickSearch(state, { payload }: PayloadAction<boolean>) {
      state.openQuickSearchType = payload
    },
    setOpenSegment(state, { payload }: PayloadAction<boolean>) {
      state.openSegment = payload
    },
    setOpenStatus(state, { payload }: PayloadAction<boolean>) {
      state.openStatus = payload
    },
    clearCustomerData: state => ({ ...state, ...caches, ...list, productGroupType: {}, currentTab: 0 }),
  },
})

export const {
  setCostCollection,
  setCacheCreditInfo,
  setCacheCollateralInfo,
  setCacheServiceProduct,
  setCacheServiceProductDetail,
  setCacheRiskCollateralData,
  setFinanceReportCollection,
  setCreditRatingsCollection,
  setBusinessStatusCollection,
  setBusinessStatusCollectionV2,
  setBusinessStatusCollectionV3,
  setProductGroupType,
  setCustomerCode,
  setLoadingDetail,
  setCustomerDetail,
  setCurrentDetailTab,
  fetchCustomer,
  fetchLoadmore,
  sortCustomer,
  setCount,
  setStatus,
  setSegment,
  setKeyword,
  setSearchTypeValue,
  setAdvancedSearch,
  setOpenQuickSearch,
  setOpenSegment,
  setOpenStatus,
  clearCustomerData,
} = customerSlice.actions
export const customerReducer = customerSlice.reducer
