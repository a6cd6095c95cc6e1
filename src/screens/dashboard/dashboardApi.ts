/*
 * Bundles the server requests of the dashboards and turns the answers into typed data. Except for
 * `fetchRegions`, each request passes its answer to a reader, so callers work with parsed rows
 * instead of raw JSON. Factory functions above the object build the requests that share a pattern:
 * KPI figures with a monthly and a daily endpoint, and business lists nested inside the answer.
 */
import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing, asRecord, asText, orEmpty, type Reader } from '#/api/readers'
import { checkNullOrEmpty, getValue } from '#/utils/empty'
import { asCustomerMovement, asCustomerProfile, type CustomerChartFilter } from './customer/customerTypes'
import { asKpiAvg, asKpiDetailRow, asKpiSummary, asKpiSummaryPoint, type KpiQuery } from './kpi/kpiTypes'
import {
  asBusinessChartRow,
  asBusinessTopCustomer,
  asCustomerCounts,
  asIncomeChart,
  asIncomeTopCustomer,
  asPeriodReport,
  type BusinessTopBody,
  type DepoChartBody,
  type IncomeQuery,
  type IncomeTableQuery,
  type LoanChartBody,
  type MdChartBody,
} from './reportTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG, MS_KPI, MS_REPORT, MS_RM_PROFILE } = ApiEndpoints

/** A branch that the user may see, with its parent branch. */
const asBranchDomain = asRecord({
  code: asText,
  name: asText,
  region: asText,
  parentCode: asText,
  parentName: asText,
})
/**
 * Derived from the reader, so a field added there also appears in this type.
 */
export type BranchDomainDTO = ReturnType<typeof asBranchDomain>

/**
 * `branchCode` must stay in these rows, because the dashboard slice groups the RMs by it.
 */
const asBranchRm = asRecord({ rmCode: asText, rmName: asText, branchCode: asText })
export type BranchRmDTO = ReturnType<typeof asBranchRm>

/**
 * A request covers several branches but just one division, so the slice sends one for SME and
 * another for CIB.
 */
type RmsInBranches = { blockCode: string; branchCodes: string[] }

/** Loads KPI data. If there is none, the server may send an empty list or an empty object. */
const fetchKpi = <Answer>(path: string, query: Query, asAnswer: Reader<Answer>) =>
  apiClient.get(path, query).then(answer => asAnswer(checkNullOrEmpty(answer) ? undefined : answer))

/** Returns a function that loads KPI figures. Monthly and daily figures have separate endpoints. */
function kpiChart<Answer>(monthly: string, daily: string, asAnswer: Reader<Answer>) {
  // Only 'daily' selects the daily endpoint. Any other value, or none, loads the monthly figures.
  return (query: KpiQuery, period?: string) => fetchKpi(period === 'daily' ? daily : monthly, query, asAnswer)
}

/** Returns a function that gets the list at `path` from a response, or an empty list if it is missing. */
const asRowsAt =
  <Row>(path: string, asRow: Reader<Row>): Reader<Row[]> =>
  answer =>
    asList(asRow)(getValue(answer, path, null) || null)

/**
 * The rows are nested two levels deep here, at `data.data`, while `businessTop` finds them at
 * `data`. `Body` only sets the type that callers must pass; the body itself is sent unchanged.
 */
function businessChart<Body>(path: string) {
  return (body: Body) => apiClient.post(path, body).then(asRowsAt('data.data', asBusinessChartRow))
}

function businessTop(path: string) {
  return (body: BusinessTopBody) => apiClient.post(path, body).then(asRowsAt('data', asBusinessTopCustomer))
}

/**
 * Available under two names in `dashboardApi`. The customer filter uses `fetchRMInBranches` and
 * the dashboard slice uses `GetRMInBranches`, so a change here affects both.
 */
const findRms = (body: RmsInBranches) =>
  apiClient.post(MS_RM_PROFILE.FIND_ALL_RM_IN_BRANCHES, body).then(asList(asBranchRm))

/** Server requests of the dashboard screens. */
export const dashboardApi = {
  // RMs and branches

  fetchRMByBlockAndBranch: (query: { branchCode: string; blockCode: string }) =>
    apiClient
      .get(MS_RM_PROFILE.FIND_ALL_BY_BRANCH_AND_BLOCKCODE, query, { timeout: 20_000 })
      .then(asList(asBranchRm)),

  fetchRMInBranches: findRms,
  GetRMInBranches: findRms,

  /** Loads the branches that the user manages. The app only needs the length of this list. */
  fetchBranchesByUser: (query: Permission) =>
    apiClient.get(MS_CATEGORY.BRANCHES_BY_USER, query).then(asList(asNothing)),

  // Each row repeats the region and the parent of its branch. The slice derives its lists of
  // regions and level 1 branches from these rows.
  fetchBranchesByDomain: (query: Permission) =>
    apiClient.get(MS_CATEGORY.BRANCHES_BY_DOMAIN, query).then(asList(asBranchDomain)),

  // Returns the answer without a reader, so callers can't rely on its shape.
  fetchRegions: () => apiClient.get(MS_CATEGORY.LOCATIONS),

  // Customer dashboard

  fetchCustomerChartData: (query: CustomerChartFilter) =>
    apiClient.get(MS_CUSTOMER_ORG.DASHBOARD_SME, query, { timeout: 100_000 }).then(asList(asCustomerProfile)),

  // Accepts an incomplete filter, unlike `fetchCustomerChartData`. The answer may contain several
  // rows for the same month, which `movementChart` adds up.
  fetchCustomerChartQELTOData: (query: Partial<CustomerChartFilter>) =>
    apiClient
      .get(MS_CUSTOMER_ORG.DASHBOARD_QELTO, query, { timeout: 100_000 })
      .then(asList(asCustomerMovement)),

  // Reads one record instead of a list. It contains the counts by status, segment and
  // classification, which the slice turns into chart points.
  fetchChartData: (query: Query) =>
    apiClient.get(MS_REPORT.DASHBORD_CHART, query, { timeout: 10_000 }).then(asCustomerCounts),

  // KPI dashboard

  /** Loads the date of the latest monthly KPI figures, as "DD/MM/YYYY". */
  fetchKPITimePoint: (query: { divisionCode: string }) =>
    fetchKpi(MS_KPI.DASHBOARD_TIME_POINT, query, orEmpty(asRecord({ value: asText }))),

  fetchKPISummaryChart: kpiChart(
    MS_KPI.DASHBOARD_SUMMARY_CHART,
    MS_KPI.DASHBOARD_SUMMARY_CHART_DAILY,
    asKpiSummary,
  ),
  // Goes straight to the daily endpoint, with the same result as `fetchKPISummaryChart` with the
  // period 'daily'.
  fetchKPISummaryChartDaily: (query: KpiQuery) =>
    fetchKpi(MS_KPI.DASHBOARD_SUMMARY_CHART_DAILY, query, asKpiSummary),
  fetchKPISummary4MonthChart: kpiChart(
    MS_KPI.DASHBOARD_SUMMARY_4MONTH_CHART,
    MS_KPI.DASHBOARD_SUMMARY_4MONTH_CHART_DAILY,
    asList(asKpiSummaryPoint),
  ),
  fetchKPIAvgChart: kpiChart(MS_KPI.DASHBOARD_AVG_CHART, MS_KPI.DASHBOARD_AVG_CHART_DAILY, asKpiAvg),
  fetchKPIDetailChart: kpiChart(
    MS_KPI.DASHBOARD_DETAIL_CHART,
    MS_KPI.DASHBOARD_DETAIL_CHART_DAILY,
    asList(asKpiDetailRow),
  ),

  // Income dashboard

  getDashboardSmeRevenueChart: (query: IncomeQuery) =>
    apiClient.get(MS_REPORT.DASHBOARD_SME_REVENUE_CHART, query).then(asList(asIncomeChart)),

  getDashboardSmeRevenueTable: (query: IncomeTableQuery) =>
    apiClient.get(MS_REPORT.DASHBOARD_SME_REVENUE_TABLE, query).then(asList(asIncomeTopCustomer)),

  // The three versions differ only in their endpoint. They read a list of period reports, whereas
  // `fetchRevenueChart` reads a single one.
  fetchIncomeChart: (query: Query) =>
    apiClient.get(MS_REPORT.INCOME_DASHBOARD, query).then(asList(asPeriodReport)),
  fetchIncomeChartV2: (query: Query) =>
    apiClient.get(MS_REPORT.INCOME_DASHBOARDV2, query).then(asList(asPeriodReport)),
  fetchIncomeChartV3: (query: Query) =>
    apiClient.get(MS_REPORT.INCOME_DASHBOARDV3, query).then(asList(asPeriodReport)),

  // Business dashboard

  fetchRevenueChart: (query: Query) => apiClient.get(MS_REPORT.REVENUE_CHART, query).then(asPeriodReport),

  getLoanChartRevenueDashboard: businessChart<LoanChartBody>(MS_REPORT.DASHBOARD_BUSINESS_LOAN_SME),
  getDepoChartRevenueDashboard: businessChart<DepoChartBody>(MS_REPORT.DASHBOARD_BUSINESS_DEPO_SME),
  getMDChartRevenueDashboard: businessChart<MdChartBody>(MS_REPORT.DASHBOARD_BUSINESS_MD_SME),

  businessDashboardTopLoan: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_LOAN_SME),
  businessDashboardTopDepo: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_DEPO_SME),
  businessDashboardTopMd: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_MD_SME),
}
