/*
 * Holds the income dashboard's state and the two requests that fill it. Both thunks read the
 * filter from the store when they run, return an empty list while it is incomplete, and otherwise
 * build their query with queryOf. A change of filter or order must therefore be dispatched before
 * the thunk that should use it. The lists of top customers sit under their IncomeList keys, so
 * reducers and thunks can pick one by its type.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { selectRsId } from '#/store/selectRsId'
import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { addStatusMatchers, createLatestThunk, type LoadStatus } from '../createLatestThunk'
import { createScopeFilter } from '../createScopeFilter'
import { dashboardApi } from '../dashboardApi'
import type { IncomeChartDTO, IncomeQuery, IncomeTopCustomerDTO } from '../reportTypes'
import { isComplete, type Scope } from '../scope'
import { addListMatchers, emptyList, type Order, type TopList } from '../topList'

export enum IReportType {
  RM = '01',
  BRANCH = '02',
}

/**
 * The lists of top customers. "DTTTRR" shows income before risk provisions, "DTTSRR" after risk provisions.
 */
export type IncomeList = 'DTTTRR' | 'DTTSRR'

type IncomeState = Record<IncomeList, TopList<IncomeTopCustomerDTO>> & {
  filter: Scope
  revenueDashboard: LoadStatus & { data: IncomeChartDTO[] }
}

export const incomeFilter = createScopeFilter({
  slice: 'incomeDashboardSlice',
  reportTypes: IReportType,
  names: {
    start: 'initFilterIncomeDashboard',
    changeReport: 'onChangeReportType',
    changeBlock: 'onChangeBlock',
    chooseRegion: 'setFilterRegionIncomeDashboard',
    chooseBranchLv1: 'setFilterBranchLv1IncomeDashboard',
    chooseBranchLv2: 'setFilterBranchLv2IncomeDashboard',
    chooseRm: 'setFilterRmIncomeDashboard',
    chooseDateType: 'setFilterDateTypeIncomeDashboard',
    chooseCustomers: 'setFilterLineCustomerIncomeDashboard',
  },
})

export const getDataChartIncomeDashboard = createLatestThunk<IncomeChartDTO[]>(
  'incomeDashboardSlice/getDataChartIncomeDashboard',
  async (_, { getState }) => {
    const { filter } = getState().incomeDashboardSlice
    // The chart also needs a level 2 branch, which the table does not ask for. The empty result is
    // stored like a normal answer, so it replaces the figures of an earlier filter.
    if (!filter.branchLv2 || !isComplete(filter, IReportType)) return []
    return dashboardApi.getDashboardSmeRevenueChart(queryOf(getState()))
  },
)

export const getDataTableIncomeDashboard = createLatestThunk<IncomeTopCustomerDTO[], IncomeList>(
  'incomeDashboardSlice/getDataTableIncomeDashboard',
  async (revenueType, { getState }) => {
    const { filter, [revenueType]: list } = getState().incomeDashboardSlice
    if (!isComplete(filter, IReportType)) return []
    return dashboardApi.getDashboardSmeRevenueTable({
      ...queryOf(getState()),
      ...list.order,
      reportType: filter.reportType,
      revenueType,
    })
  },
)

function queryOf(state: RootState): IncomeQuery {
  const { reportType, dateType, division, lineCustomer, rm, branchLv2, region } =
    state.incomeDashboardSlice.filter
  // A report of type '01' is narrowed by customer line and RM, and its region is sent empty. For
  // '02' it is the reverse: lineCustomer and rmCode are '' and regionCode is filled. The branch is
  // sent in both cases.
  const isOfRm = reportType === IReportType.RM
  return {
    type: dateType,
    divisionCode: division?.division,
    lineCustomer: isOfRm ? lineCustomer.value : '',
    rmCode: (isOfRm && rm?.value) || '',
    branchCode: branchLv2,
    rsId: selectRsId(state, AppConstants.RS_NAME.DASHBOARD),
    regionCode: isOfRm ? '' : region,
    scope: 'VIEW',
  }
}

/**
 * Both lists can start from the same emptyList object, because Immer copies a value before a
 * reducer changes it. The chart counts as loading even before its first request.
 */
const initialState: IncomeState = {
  filter: incomeFilter.initialScope,
  revenueDashboard: { loading: true, data: [] },
  DTTTRR: emptyList,
  DTTSRR: emptyList,
}

/** State of the income dashboard: its filter, charts and lists of top customers. */
const incomeDashboardSlice = createSlice({
  name: 'incomeDashboardSlice',
  initialState,
  reducers: {
    setPageSelectedIncomeDashboard(state, { payload }: PayloadAction<{ type: IncomeList; page: number }>) {
      state[payload.type].pageSelected = payload.page
    },
    setOrderTableIncomeDashboard(state, { payload }: PayloadAction<{ type: IncomeList } & Order>) {
      // The type must stay out of the stored order. The table thunk spreads the order after
      // queryOf, so a type of 'DTTTRR' would overwrite the query's own type, which is the date
      // type.
      const { type, ...order } = payload
      state[type].order = order
    },
  },
  extraReducers: builder => {
    // Redux Toolkit requires addCase calls to come before matchers, so this case has to stay
    // first.
    builder.addCase(getDataChartIncomeDashboard.fulfilled, (state, { payload }) => {
      state.revenueDashboard.data = payload
    })
    incomeFilter.addMatchers(builder)
    addStatusMatchers(builder, getDataChartIncomeDashboard, state => state.revenueDashboard)
    addListMatchers(builder, getDataTableIncomeDashboard, (state, type) => state[type])
  },
})

export const { setPageSelectedIncomeDashboard, setOrderTableIncomeDashboard } = incomeDashboardSlice.actions
export const incomeDashboardReducer = incomeDashboardSlice.reducer
