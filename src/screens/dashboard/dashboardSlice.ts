/*
 * Collects what the dashboards load and converts much of it into chart data on its way into the
 * store. The two thunks load their data themselves, and `extraReducers` stores their results. The
 * other figures arrive as payloads of the `set...` actions, which either convert them or store
 * them as they are. The KPI period must be set before the four-month KPI figures, because their
 * conversion reads it from the state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Query } from '#/api/apiClient'
import type { AppError } from '#/api/appError'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { selectRsId } from '#/store/selectRsId'
import { AppConstants } from '#/utils/constants'
import { addStatusMatchers, createLatestThunk } from './createLatestThunk'
import type { CustomerMovementRow, CustomerProfileRow } from './customer/customerTypes'
import type { ChartPoint } from './customer/pieMappings'
import { type BranchDomainDTO, type BranchRmDTO, dashboardApi } from './dashboardApi'
import { groupBy, uniqueBy } from './grouping'
import {
  convertKPIAvgData,
  convertKPIDetailDashboardData,
  convertKPISummary4MonthDashboardData,
  convertKPISummaryDashboardData,
} from './kpi/kpiConverters'
import type { KpiAvgDTO, KpiDetailRowDTO, KpiPeriod, KpiSummaryDTO, KpiSummaryPointDTO } from './kpi/kpiTypes'
import { type BalanceChart, convertRevenueDashboardData } from './periodReports'
import type { CategoryCounts, PeriodReport } from './reportTypes'

/** Loads the branches that the user may see, and their RMs in the SME and CIB divisions. */
export const getBranchesByDomain = createLatestThunk(
  'dashboard/getBranchesByDomain',
  async (_, { getState }) => {
    // Uses the permission for `KH360`, while the customer filter sends the one for `DASHBOARD` to
    // the same endpoint. The two lists of branches may therefore differ.
    const rsId = selectRsId(getState(), AppConstants.RS_NAME.KH360)
    const data = await dashboardApi.fetchBranchesByDomain({ rsId, scope: 'VIEW' })
    const branchCodes = data.map(({ code }) => code)
    // Has to wait for the branches, because their codes are part of the request. If any of the
    // three requests fails, the thunk is rejected and none of the lists is stored.
    const listRmSME = await dashboardApi.GetRMInBranches({ blockCode: 'SME', branchCodes })
    const listRmCIB = await dashboardApi.GetRMInBranches({ blockCode: 'CIB', branchCodes })
    return { data, listRmSME, listRmCIB }
  },
)

export const fetchChartData = createAppAsyncThunk('dashboard/fetchChartData', (query: Query) =>
  dashboardApi.fetchChartData(query),
)

/**
 * Initial values for three fields each. `noPoints` contains a single point with the value 0, which
 * `mappingDataChart` filters out, so the pie has no slices before the first answer.
 */
const noCounts: CategoryCounts = { code: '', title: '', keyConfig: '' }
const noPoints: ChartPoint[] = [{ label: '', value: 0, color: '' }]

/** State that is reset when the KPI dashboard mounts. */
const emptyCharts = {
  loading: false,
  dataStatus: noCounts,
  dataSegment: noCounts,
  dataClassifi: noCounts,
  dataValueStatus: noPoints,
  dataValueSegment: noPoints,
  dataValueClassifi: noPoints,
  chartKPISummary: convertKPISummaryDashboardData(),
  chartKPISummary4Month: convertKPISummary4MonthDashboardData(),
  chartKPIDetail: convertKPIDetailDashboardData(),
  chartKPIAvg: convertKPIAvgData(),
}

/**
 * The fields of `emptyCharts` are part of the state, but are defined separately so that
 * `clearDataDasboard` can restore them alone. `branchDomains.loading` starts as true, so the lists
 * count as loading even before their request starts.
 */
const initialState = {
  ...emptyCharts,
  loadingChartQELTO: false,
  errorMessage: { error: '' },
  chartDuNo: {} as Partial<BalanceChart>,
  chartHDV: {} as Partial<BalanceChart>,
  /** The division selected in the customer and KPI dashboards, such as "SME". */
  TypeDashboard: '',
  dataCustomerSME: [] as CustomerProfileRow[],
  dataCustomerQELTO: [] as CustomerMovementRow[],
  kpiPeriod: '' as KpiPeriod | '',
  branchDomains: {
    loading: true,
    error: undefined as AppError | undefined,
    data: [] as BranchDomainDTO[],
    /** The regions. Their names are in `region`, not in `name`. */
    regions: [] as BranchDomainDTO[],
    /** The level 1 branches. Their codes and names are in `parentCode` and `parentName`. */
    branchesLv1: [] as BranchDomainDTO[],
    branchesLv2: [] as BranchDomainDTO[],
    listRmSME: [] as BranchRmDTO[],
    listRmCIB: [] as BranchRmDTO[],
    rmGroupByBranchSME: {} as Record<string, BranchRmDTO[]>,
    rmGroupByBranchCIB: {} as Record<string, BranchRmDTO[]>,
  },
}

/** Figures of the customer and KPI dashboards, and data that several dashboards use. */
const dashboardSlice = createSlice({
  name: 'dashboardChart',
  initialState,
  reducers: {
    // The type 'sme' switches the same `loading` flag as `fetchChartData`, while 'qelto' has a
    // flag of its own. Without `value` the flag becomes false, so `{ type: 'qelto' }` ends the
    // loading state.
    setLoading(state, { payload }: PayloadAction<{ type: 'sme' | 'qelto'; value?: boolean }>) {
      state[payload.type === 'qelto' ? 'loadingChartQELTO' : 'loading'] = payload.value ?? false
    },
    setDataChartSME(state, { payload }: PayloadAction<CustomerProfileRow[]>) {
      state.dataCustomerSME = payload
    },
    setDataCharQELTO(state, { payload }: PayloadAction<CustomerMovementRow[]>) {
      state.dataCustomerQELTO = payload
    },
    setErrorChart(state, { payload }: PayloadAction<{ error: string }>) {
      state.errorMessage = payload
    },
    setDataChartKPISummary(state, { payload }: PayloadAction<KpiSummaryDTO>) {
      state.chartKPISummary = convertKPISummaryDashboardData(payload)
    },
    setDataChartKPISummary4Month(state, { payload }: PayloadAction<KpiSummaryPointDTO[]>) {
      // A later change of `kpiPeriod` doesn't convert these points again. The period is '' until
      // `setKpiPeriod` or `clearDataDasboard` has run.
      state.chartKPISummary4Month = convertKPISummary4MonthDashboardData(payload, state.kpiPeriod)
    },
    setDataChartKPIDetail(state, { payload }: PayloadAction<KpiDetailRowDTO[]>) {
      state.chartKPIDetail = convertKPIDetailDashboardData(payload)
    },
    setDataKPIAvg(state, { payload }: PayloadAction<KpiAvgDTO>) {
      state.chartKPIAvg = convertKPIAvgData(payload)
    },
    // One report fills both balance charts here. The next two reducers convert a report in the
    // same way but keep only one half, so the other chart stays as it is.
    setDataRevenueChart(state, { payload }: PayloadAction<PeriodReport>) {
      const { DUNO, HDV } = convertRevenueDashboardData(payload)
      state.chartDuNo = DUNO
      state.chartHDV = HDV
    },
    setDataChartDuNo(state, { payload }: PayloadAction<PeriodReport>) {
      state.chartDuNo = convertRevenueDashboardData(payload).DUNO
    },
    setDataChartHDV(state, { payload }: PayloadAction<PeriodReport>) {
      state.chartHDV = convertRevenueDashboardData(payload).HDV
    },
    // `emptyCharts` comes after `state` so that its values win. Everything outside it, such as
    // `TypeDashboard`, the customer rows and the branches, survives the reset. The period becomes
    // 'monthly', not the initial ''.
    clearDataDasboard: state => ({ ...state, ...emptyCharts, kpiPeriod: 'monthly' as const }),
    // `useChartFilter` watches this value and loads the branches if its own filter isn't set for
    // the new division yet.
    setTypeDashboard(state, { payload }: PayloadAction<string>) {
      state.TypeDashboard = payload
    },
    setKpiPeriod(state, { payload }: PayloadAction<KpiPeriod>) {
      state.kpiPeriod = payload
    },
  },
  extraReducers: builder => {
    builder
      .addCase(getBranchesByDomain.fulfilled, (state, { payload }) => {
        const { data, listRmSME, listRmCIB } = payload
        // `uniqueBy` keeps whole branch rows. If branches 11 and 12 both have the parent 10,
        // `branchesLv1` contains just the row of branch 11, so its `code` is 11 and only its
        // `parentCode` is 10.
        Object.assign(state.branchDomains, {
          ...payload,
          regions: uniqueBy(data, ({ region }) => region),
          branchesLv1: uniqueBy(data, ({ parentCode }) => parentCode),
          branchesLv2: data,
          rmGroupByBranchSME: groupBy(listRmSME, ({ branchCode }) => branchCode),
          rmGroupByBranchCIB: groupBy(listRmCIB, ({ branchCode }) => branchCode),
        })
      })
      .addCase(fetchChartData.pending, state => {
        state.loading = true
        // Removes the message of an earlier failure. The previous figures stay until a new answer
        // replaces them.
        state.errorMessage = { error: '' }
      })
      .addCase(fetchChartData.fulfilled, (state, { payload }) => {
        const { dashBoardStatusDTO, dashBoardSegmentDTO, dashboardClassificationDTO } = payload
        state.loading = false
        state.dataStatus = dashBoardStatusDTO
        state.dataSegment = dashBoardSegmentDTO
        state.dataClassifi = dashboardClassificationDTO
        // Each group is stored twice: above as received, with its title and key, and here as
        // points for a pie chart.
        state.dataValueStatus = pointsOf(dashBoardStatusDTO)
        state.dataValueSegment = pointsOf(dashBoardSegmentDTO)
        state.dataValueClassifi = pointsOf(dashboardClassificationDTO)
      })
      .addCase(fetchChartData.rejected, (state, { error }) => {
        state.loading = false
        state.errorMessage = { error: error.message }
      })
    // Redux Toolkit requires matchers to be added after all `addCase` calls. When the branches
    // arrive, the case above runs before any matcher.
    addStatusMatchers(builder, getBranchesByDomain, state => state.branchDomains)
  },
})

/**
 * Treats every field except the three descriptive ones as a category. For example, `{ code: 'S',
 * title: 'T', keyConfig: 'K', ACTIVE: 5 }` becomes `[{ label: 'ACTIVE', value: 5 }]`. The points
 * have no colour yet; `pieMappings` can add one.
 */
function pointsOf(counts: CategoryCounts): ChartPoint[] {
  const { code, title, keyConfig, ...categories } = counts
  return Object.entries(categories).map(([label, value]) => ({ label, value: Number(value) }))
}

export const {
  setLoading,
  setDataChartSME,
  setDataCharQELTO,
  setErrorChart,
  setDataChartKPISummary,
  setDataChartKPISummary4Month,
  setDataChartKPIDetail,
  setDataKPIAvg,
  setDataRevenueChart,
  setDataChartDuNo,
  setDataChartHDV,
  clearDataDasboard,
  setTypeDashboard,
  setKpiPeriod,
} = dashboardSlice.actions
export const dashboardReducer = dashboardSlice.reducer
