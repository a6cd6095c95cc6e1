import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CommonItem } from '#/api/loginTypes'
import type { ChartOption } from '#/platform/charts/chartOption'
import { rsIdOf } from '#/store/selectRsId'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { createLoad, keepStatus, type LoadStatus } from '../createLatestThunk'
import { createScopeFilter } from '../createScopeFilter'
import { dashboardApi } from '../dashboardApi'
import type { BusinessChartRow, BusinessTopBody, BusinessTopCustomerDTO } from '../reportTypes'
import { ALL, isComplete, type Scope } from '../scope'
import { emptyList, keepList, type Order, type TopList } from '../topList'
import { type BalanceKind, balanceChart } from './balanceChart'

const reports = { RM: 'RM', BRANCH: 'BRANCH' }

export const businessFilter = createScopeFilter({
  slice: 'revenueDashboardSlice',
  reports,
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

/** What narrows a chart; `ALL` until something is chosen. */
const everything: CommonItem = { commonCategoryCode: '', code: ALL, value: ALL, name: 'Tất cả' }
const chartFilters = {
  loan: { pdType: everything, pdTerm: everything, debtGroup: everything },
  depo: { pdType: everything },
  md: { productCode: everything },
}

type Chart<Filter> = LoadStatus & { optionEChart?: ChartOption; filter: Filter }

export type BusinessState = { [Kind in BalanceKind]: Chart<(typeof chartFilters)[Kind]> } & {
  filter: Scope
  topCustomer: Record<BalanceKind, TopList<BusinessTopCustomerDTO>>
}

// Charts

function bodyOf(state: RootState) {
  const { reportType, branchLv2 = '', rm, division, lineCustomer } = state.revenueDashboardSlice.filter
  return {
    branchCodecap2: branchLv2,
    lineCustomer: lineCustomer.value,
    rmCode: (reportType === reports.RM && rm?.value) || ALL,
    lobNM: division?.division,
    rsId: rsIdOf(state, AppConstants.RS_NAME.KH360),
    scope: 'VIEW' as const,
  }
}

function chartLoad(
  name: string,
  kind: BalanceKind,
  ask: (
    body: ReturnType<typeof bodyOf> & { reportType: string; timeType: string },
    state: BusinessState,
  ) => Promise<BusinessChartRow[]>,
) {
  return createLoad<ChartOption | undefined>(`revenueDashboardSlice/${name}`, async (_, { getState }) => {
    const state = getState().revenueDashboardSlice
    const { reportType, dateType } = state.filter
    if (!isComplete(state.filter, reports)) return
    const rows = await ask({ ...bodyOf(getState()), reportType, timeType: dateType }, state)
    // Before the periods comes one that only the first change is counted from.
    return balanceChart(kind, dateType === 'DAY' ? rows : rows.slice(1), dateType)
  })
}

export const getLoanChartRevenueDashboard = chartLoad(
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

export const getDepoChartRevenueDashboard = chartLoad(
  'getDepoChartRevenueDashboard',
  'depo',
  (body, { depo }) => dashboardApi.getDepoChartRevenueDashboard({ ...body, pdType: depo.filter.pdType.code }),
)

export const getMdChartRevenueDashboard = chartLoad('getMdChartRevenueDashboard', 'md', (body, { md }) =>
  dashboardApi.getMDChartRevenueDashboard({ ...body, productCode: md.filter.productCode.code }),
)

export const chartLoads = {
  loan: getLoanChartRevenueDashboard,
  depo: getDepoChartRevenueDashboard,
  md: getMdChartRevenueDashboard,
}

// Top customers

function topLoad(
  name: string,
  kind: BalanceKind,
  ask: (body: BusinessTopBody) => Promise<BusinessTopCustomerDTO[]>,
) {
  return createLoad<BusinessTopCustomerDTO[]>(`revenueDashboardSlice/${name}`, async (_, { getState }) => {
    const { filter, topCustomer } = getState().revenueDashboardSlice
    if (!isComplete(filter, reports)) return []
    const rows = await ask({ ...bodyOf(getState()), ...topCustomer[kind].order })
    return rows.map((row, place) => ({ ...row, STT: place + 1 }))
  })
}

export const topLoads = {
  loan: topLoad('getBusinessDashboardTopLoan', 'loan', dashboardApi.businessDashboardTopLoan),
  depo: topLoad('getBusinessDashboardTopDepo', 'depo', dashboardApi.businessDashboardTopDepo),
  md: topLoad('getBusinessDashboardTopMd', 'md', dashboardApi.businessDashboardTopMd),
}

const initialState: BusinessState = {
  filter: businessFilter.initialScope,
  loan: { loading: true, filter: chartFilters.loan },
  depo: { loading: true, filter: chartFilters.depo },
  md: { loading: true, filter: chartFilters.md },
  topCustomer: { loan: emptyList, depo: emptyList, md: emptyList },
}

/** How loans, deposits and guarantees move, and who holds the largest. */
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
    /** The order in force stays the same record, so that choosing it again loads nothing. */
    setOrderTopCustomerRevenueDashboard(state, { payload }: PayloadAction<{ type: BalanceKind } & Order>) {
      const { type, ...order } = payload
      Object.assign(state.topCustomer[type].order, order)
    },
  },
  extraReducers: builder => {
    const kinds: BalanceKind[] = ['loan', 'depo', 'md']
    for (const kind of kinds) {
      builder.addCase(chartLoads[kind].fulfilled, (state, { payload }) => {
        state[kind].optionEChart = payload
      })
    }
    businessFilter.reduce(builder)
    for (const kind of kinds) {
      keepStatus(builder, chartLoads[kind], state => state[kind])
      keepList(builder, topLoads[kind], state => state.topCustomer[kind])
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
