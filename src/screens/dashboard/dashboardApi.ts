import { apiClient, type Query } from '#/api/apiClient'
import { createAppError } from '#/api/createAppError'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/session/usePermission'
import type { CustomerChartFilter, CustomerMovementRow, CustomerProfileRow } from './customer/customerTypes'
import type { KpiAvgDTO, KpiDetailRowDTO, KpiQuery, KpiSummaryDTO, KpiSummaryPointDTO } from './kpi/kpiTypes'
import type {
  BusinessChartRow,
  BusinessTopBody,
  BusinessTopCustomerDTO,
  CustomerCountsAnswer,
  DepoChartBody,
  IncomeChartDTO,
  IncomeQuery,
  IncomeTableQuery,
  IncomeTopCustomerDTO,
  LoanChartBody,
  MdChartBody,
  PeriodReport,
} from './reportTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG, MS_KPI, MS_REPORT, MS_RM_PROFILE, MS_SALE } = ApiEndpoints

export type RmSearchBody = {
  crmIsActive: 'true'
  page: number
  rmBlock?: string
  rsId: string
  branchCodes?: string[]
  scope: 'VIEW'
  search?: string
  size: number
}

/** An employee as two systems know him; one who looks after no customers has no `employeeCode`. */
export type RmEmployeeDTO = {
  t24Employee?: {
    employeeCode?: string | null
    employeeName?: string | null
    branchCode?: string | null
  } | null
  hrisEmployee?: { fullName?: string | null; employeeId?: string | null } | null
}

/** A unit that the user may see, with the branch above it. */
export type BranchDomainDTO = {
  code: string
  name: string
  region?: string
  parentCode?: string
  parentName?: string
}

export type BranchRmDTO = { rmCode: string; rmName: string; branchCode: string }

/** An RM of one branch and block. */
export type SaleRmDTO = { hrisCode?: string | null; rmCode?: string | null; rmName: string }

/** Somebody who may have referred a customer. */
export type PresenterDTO = { hrsCode?: string | null; code?: string | null; fullName: string }

type RmsInBranches = { blockCode: string; branchCodes: string[] }

/** Leaves nothing of a failure but its text. */
export async function plain<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call
  } catch (error) {
    throw createAppError('API_ERROR', error)
  }
}

/** The figures of months and those of days have a path each. */
function kpiChart<Answer>(monthly: string, daily: string) {
  return (query: KpiQuery, period?: string) =>
    apiClient.get<Answer>(period === 'daily' ? daily : monthly, query)
}

function businessChart<Body>(path: string) {
  return async (body: Body) => {
    type Answer = { data?: { data?: BusinessChartRow[] | null } | null } | null
    return (await plain(apiClient.post<Answer>(path, body)))?.data?.data ?? []
  }
}

function businessTop(path: string) {
  return async (body: BusinessTopBody) => {
    type Answer = { data?: BusinessTopCustomerDTO[] | null } | null
    return (await plain(apiClient.post<Answer>(path, body)))?.data ?? []
  }
}

const findRms = (body: RmsInBranches) =>
  apiClient.post<BranchRmDTO[]>(MS_RM_PROFILE.FIND_ALL_RM_IN_BRANCHES, body)

/** What the dashboards ask for, and the look-ups of people and branches that other features share. */
export const dashboardApi = {
  // People and branches

  fetchAllRM: (body: RmSearchBody) =>
    plain(
      apiClient.post<{ content?: RmEmployeeDTO[] | null }>(MS_RM_PROFILE.FIND_ALL_RM, body, {
        timeout: 20_000,
      }),
    ),

  fetchAllRMV2: (query: { blockCode: string; branchCode: string }) =>
    plain(apiClient.get<SaleRmDTO[]>(MS_RM_PROFILE.FIND_ALL_RM_SALE, query, { timeout: 20_000 })),

  fetchPresenter: () =>
    plain(apiClient.get<PresenterDTO[]>(MS_SALE.PRESENTER, undefined, { timeout: 20_000 })),

  fetchRMByBlockAndBranch: (query: { branchCode: string; blockCode: string }) =>
    plain(
      apiClient.get<BranchRmDTO[]>(MS_RM_PROFILE.FIND_ALL_BY_BRANCH_AND_BLOCKCODE, query, {
        timeout: 20_000,
      }),
    ),

  fetchRMInBranches: findRms,
  GetRMInBranches: findRms,

  /** The branches that the user manages; an RM has none. */
  fetchBranchesByUser: (query: Permission) =>
    plain(apiClient.get<{ code: string; name: string }[]>(MS_CATEGORY.BRANCHES_BY_USER, query)),

  fetchBranchesByDomain: (query: Permission) =>
    plain(apiClient.get<BranchDomainDTO[]>(MS_CATEGORY.BRANCHES_BY_DOMAIN, query)),

  fetchRegions: () => plain(apiClient.get<unknown>(MS_CATEGORY.LOCATIONS)),

  // Customers

  fetchCustomerChartData: (query: CustomerChartFilter) =>
    plain(apiClient.get<CustomerProfileRow[]>(MS_CUSTOMER_ORG.DASHBOARD_SME, query, { timeout: 100_000 })),

  fetchCustomerChartQELTOData: (query: Partial<CustomerChartFilter>) =>
    plain(apiClient.get<CustomerMovementRow[]>(MS_CUSTOMER_ORG.DASHBOARD_QELTO, query, { timeout: 100_000 })),

  fetchChartData: (query: Query) =>
    plain(apiClient.get<CustomerCountsAnswer>(MS_REPORT.DASHBORD_CHART, query, { timeout: 10_000 })),

  // KPI

  /** The last day with figures: "DD/MM/YYYY". */
  fetchKPITimePoint: (query: { divisionCode: string }) =>
    apiClient.get<{ value?: string | null }>(MS_KPI.DASHBOARD_TIME_POINT, query),

  fetchKPISummaryChart: kpiChart<KpiSummaryDTO>(
    MS_KPI.DASHBOARD_SUMMARY_CHART,
    MS_KPI.DASHBOARD_SUMMARY_CHART_DAILY,
  ),
  fetchKPISummaryChartDaily: (query: KpiQuery) =>
    apiClient.get<KpiSummaryDTO>(MS_KPI.DASHBOARD_SUMMARY_CHART_DAILY, query),
  fetchKPISummary4MonthChart: kpiChart<KpiSummaryPointDTO[]>(
    MS_KPI.DASHBOARD_SUMMARY_4MONTH_CHART,
    MS_KPI.DASHBOARD_SUMMARY_4MONTH_CHART_DAILY,
  ),
  fetchKPIAvgChart: kpiChart<KpiAvgDTO>(MS_KPI.DASHBOARD_AVG_CHART, MS_KPI.DASHBOARD_AVG_CHART_DAILY),
  fetchKPIDetailChart: kpiChart<KpiDetailRowDTO[]>(
    MS_KPI.DASHBOARD_DETAIL_CHART,
    MS_KPI.DASHBOARD_DETAIL_CHART_DAILY,
  ),

  // Income

  getDashboardSmeRevenueChart: (query: IncomeQuery) =>
    apiClient.get<IncomeChartDTO[]>(MS_REPORT.DASHBOARD_SME_REVENUE_CHART, query),

  getDashboardSmeRevenueTable: (query: IncomeTableQuery) =>
    apiClient.get<IncomeTopCustomerDTO[]>(MS_REPORT.DASHBOARD_SME_REVENUE_TABLE, query),

  fetchIncomeChart: (query: Query) => apiClient.get<PeriodReport[]>(MS_REPORT.INCOME_DASHBOARD, query),
  fetchIncomeChartV2: (query: Query) => apiClient.get<PeriodReport[]>(MS_REPORT.INCOME_DASHBOARDV2, query),
  fetchIncomeChartV3: (query: Query) => apiClient.get<PeriodReport[]>(MS_REPORT.INCOME_DASHBOARDV3, query),

  // Business

  fetchRevenueChart: (query: Query) => apiClient.get<PeriodReport>(MS_REPORT.REVENUE_CHART, query),

  getLoanChartRevenueDashboard: businessChart<LoanChartBody>(MS_REPORT.DASHBOARD_BUSINESS_LOAN_SME),
  getDepoChartRevenueDashboard: businessChart<DepoChartBody>(MS_REPORT.DASHBOARD_BUSINESS_DEPO_SME),
  getMDChartRevenueDashboard: businessChart<MdChartBody>(MS_REPORT.DASHBOARD_BUSINESS_MD_SME),

  businessDashboardTopLoan: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_LOAN_SME),
  businessDashboardTopDepo: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_DEPO_SME),
  businessDashboardTopMd: businessTop(MS_REPORT.DASHBOARD_BUSINESS_TOP_MD_SME),
}

/** The RMs whom a permission shows, all in one page: those of a block, or of every block. */
export const fetchEveryRm = (rsId: string, rmBlock?: string) =>
  dashboardApi.fetchAllRM({
    crmIsActive: 'true',
    page: 0,
    rmBlock,
    rsId,
    branchCodes: [],
    scope: 'VIEW',
    size: 2_147_483_647,
  })
