import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CommonItem } from '#/api/loginTypes'
import type { ChartOption } from '#/platform/charts/chartOption'
import { selectRsId } from '#/store/selectRsId'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { addStatusMatchers, createLatestThunk, type LoadStatus } from '../createLatestThunk'
import { createScopeFilter } from '../createScopeFilter'
import { dashboardApi } from '../dashboardApi'
import type { BusinessChartRow, BusinessTopBody, BusinessTopCustomerDTO } from '../reportTypes'
import { ALL, isComplete, type Scope } from '../scope'
import { addListMatchers, emptyList, type Order, type TopList } from '../topList'
import { type BalanceKind, balanceChart } from './balanceChart'

const reportTypes = { RM: 'RM', BRANCH: 'BRANCH' }

export const businessFilter = createScopeFilter({
  slice: 'revenueDashboardSlice',
  reportTypes,
  names: {
    start: 'initFilterRevenueDashboard',
    changeReport: 'onChangeReportTypeRevenueDashboard',
    changeBlock: 'onChangeBlockRevenueDashboard',
    chooseRegion: 'setFilterRegionRevenueDashboard',
    chooseBranchLv1: 'setFilterBranchLv1RevenueDashboard',
    chooseBranchLv2: 'setFilterBranchLv2RevenueDashboard',
    chooseRm: 'setFilterRmRevenueDashboard',
    chooseDateType: 'setFilterDateTypeRevenueDashboard',
    chooseCustomers: 'setFilterLineCustomerRevenueDashboard',
  },
})

/** The "all" option of the chart filters, selected by default. */
const allOption: CommonItem = { commonCategoryCode: '', code: ALL, value: ALL, name: 'Tất cả' }
const chartFilters = {
  loan: { pdType: allOption, pdTerm: allOption, debtGroup: allOption },
  depo: { pdType: allOption },
  md: { productCode: allOption },
}

type Chart<Filter> = LoadStatus & { optionEChart?: ChartOption; filter: Filter }

export type BusinessState = { [Kind in BalanceKind]: Chart<(typeof chartFilters)[Kind]> } & {
  filter: Scope
  topCustomer: Record<BalanceKind, TopList<BusinessTopCustomerDTO>>
}

// Balance charts

function bodyOf(state: RootState) {
  const { reportType, branchLv2 = '', rm, division, lineCustomer } = state.revenueDashboardSlice.filter
  return {
    branchCodecap2: branchLv2,
    lineCustomer: lineCustomer.value,
    rmCode: (reportType === reportTypes.RM && rm?.value) || ALL,
    lobNM: division?.division,
    rsId: selectRsId(state, AppConstants.RS_NAME.KH360),
    scope: 'VIEW' as const,
  }
}

function createChartThunk(
  name: string,
  kind: BalanceKind,
  request: (
    body: ReturnType<typeof bodyOf> & { reportType: string; timeType: string },
    state: BusinessState,
  ) => Promise<BusinessChartRow[]>,
) {
  return createLatestThunk<ChartOption | undefined>(
    `revenueDashboardSlice/${name}`,
    async (_, { getState }) => {
      const state = getState().revenueDashboardSlice
      const { reportType, dateType } = state.filter
      if (!isComplete(state.filter, reportTypes)) return
      const rows = await request({ ...bodyOf(getState()), reportType, timeType: dateType }, state)
      // Weekly, monthly and yearly data begins with an extra period that the chart doesn't show.
      return balanceChart(kind, dateType === 'DAY' ? rows : rows.slice(1), dateType)
    },
  )
}

export const getLoanChartRevenueDashboard = createChartThunk(
  'getLoanChartRevenueDashboard',
  'loan',
  (body, { loan: { filter } }) =>
    dashboardApi.getLoanChartRevenueDashboard({
      ...body,
      pdType: convertString(filter.pdType.value),
      pdTerm: convertString(filter.pdTerm.value),
      debtGroup: filter.debtGroup.code,
    }),
)

export const getDepoChartRevenueDashboard = createChartThunk(
  'getDepoChartRevenueDashboard',
  'depo',
  (body, { depo }) => dashboardApi.getDepoChartRevenueDashboard({ ...body, pdType: depo.filter.pdType.code }),
)

export const getMdChartRevenueDashboard = createChartThunk(
  'getMdChartRevenueDashboard',
  'md',
  (body, { md }) =>
    dashboardApi.getMDChartRevenueDashboard({ ...body, productCode: md.filter.productCode.code }),
)

export const chartThunks = {
  loan: getLoanChartRevenueDashboard,
  depo: getDepoChartRevenueDashboard,
  md: getMdChartRevenueDashboard,
}

// Lists of top customers

function createTopCustomerThunk(
  name: string,
  kind: BalanceKind,
  request: (body: BusinessTopBody) => Promise<BusinessTopCustomerDTO[]>,
) {
  return createLatestThunk<BusinessTopCustomerDTO[]>(
    `revenueDashboardSlice/${name}`,
    async (_, { getState }) => {
      const { filter, topCustomer } = getState().revenueDashboardSlice
      if (!isComplete(filter, reportTypes)) return []
      const rows = await request({ ...bodyOf(getState()), ...topCustomer[kind].order })
      return rows.map((row, index) => ({ ...row, STT: index + 1 }))
    },
  )
}

export const topCustomerThunks = {
  loan: createTopCustomerThunk('getBusinessDashboardTopLoan', 'loan', dashboardApi.businessDashboardTopLoan),
  depo: createTopCustomerThunk('getBusinessDashboardTopDepo', 'depo', dashboardApi.businessDashboardTopDepo),
  md: createTopCustomerThunk('getBusinessDashboardTopMd', 'md', dashboardApi.businessDashboardTopMd),
}

const initialState: BusinessState = {
  filter: businessFilter.initialScope,
  loan: { loading: true, filter: chartFilters.loan },
  depo: { loading: true, filter: chartFilters.depo },
  md: { loading: true, filter: chartFilters.md },
  topCustomer: { loan: emptyList, depo: emptyList, md: emptyList },
}

/** State of the business dashboard: its filter, three balance charts and three lists of top customers. */
const revenueDashboardSlice = createSlice({
  name: 'revenueDashboardSlice',
  initialState,
  reducers: {
    setPdTypeFilterLoanChart(state, { payload }: PayloadAction<CommonItem>) {
      state.loan.filter.pdType = payload
    },
    setPdTermFilterLoanChart(state, { payload }: PayloadAction<CommonItem>) {
      state.loan.filter.pdTerm = payload
    },
    setDebtGroupFilterLoanChart(state, { payload }: PayloadAction<CommonItem>) {
      state.loan.filter.debtGroup = payload
    },
    setPdTypeFilterDepoChart(state, { payload }: PayloadAction<CommonItem>) {
      state.depo.filter.pdType = payload
    },
    setPdTypeFilterMdChart(state, { payload }: PayloadAction<CommonItem>) {
      state.md.filter.productCode = payload
    },
    setPageSelectedRevenueDashboard(state, { payload }: PayloadAction<{ type: BalanceKind; page: number }>) {
      state.topCustomer[payload.type].pageSelected = payload.page
    },
    /**
     * Sets the sort order of a list. Don't replace the `order` object: that would reload the list even if the
     * order is the same.
     */
    setOrderTopCustomerRevenueDashboard(state, { payload }: PayloadAction<{ type: BalanceKind } & Order>) {
      const { type, ...order } = payload
      Object.assign(state.topCustomer[type].order, order)
    },
  },
  extraReducers: builder => {
    const kinds: BalanceKind[] = ['loan', 'depo', 'md']
    for (const kind of kinds) {
      builder.addCase(chartThunks[kind].fulfilled, (state, { payload }) => {
        state[kind].optionEChart = payload
      })
    }
    businessFilter.addMatchers(builder)
    for (const kind of kinds) {
      addStatusMatchers(builder, chartThunks[kind], state => state[kind])
      addListMatchers(builder, topCustomerThunks[kind], state => state.topCustomer[kind])
    }
  },
})

export const {
  setPdTypeFilterLoanChart,
  setPdTermFilterLoanChart,
  setDebtGroupFilterLoanChart,
  setPdTypeFilterDepoChart,
  setPdTypeFilterMdChart,
  setPageSelectedRevenueDashboard,
  setOrderTopCustomerRevenueDashboard,
} = revenueDashboardSlice.actions
export const revenueDashboardReducer = revenueDashboardSlice.reducer
