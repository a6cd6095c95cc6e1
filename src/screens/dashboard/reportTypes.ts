/*
 * Describes what the dashboards send to the server and builds the readers for what comes back. The
 * response types are derived from the readers with `ReturnType`, so adding or changing a field in
 * a reader changes its type too. Periodic reports are read in two steps: `asPeriodReport` reads
 * the envelope, and `asPeriodRows` reads the rows once the JSON text inside it is parsed. Request
 * bodies are plain types, composed from `Permission` and shared base types.
 */
import type { Permission } from '#/api/loginTypes'
import {
  asCount,
  asDictionary,
  asList,
  asRecord,
  asText,
  asTextOrNumber,
  maybeNumber,
  maybeText,
  orEmpty,
} from '#/api/readers'

/**
 * Has the same shape as the `Order` of a `TopList`, so a list's sort order fits into a query as it
 * is.
 */
type Order = { orderBy: string; sortBy: string }

/**
 * A plain map of fields, not a reader, so that it can be spread into the readers of both
 * dashboards' lists. A field added here appears in both.
 */
const topCustomer = {
  STT: maybeNumber,
  CUSTOMER_ID: asText,
  CST_NM: asText,
  BRANCH_NAME_CAP1: maybeText,
  BRANCH_NAME_CAP2: maybeText,
  /** "DD/MM/YYYY" */
  D_SNAPSHOT_DT: maybeText,
  businessRegistrationNumber: maybeText,
  segment: maybeText,
  taxCode: maybeText,
  branchCode: maybeText,
}

/**
 * The inner `ReturnType` is the reader that `asRecord` would build from these fields, the outer
 * one is the record it returns. This exists only as a type; no such reader is created at run time.
 */
export type TopCustomer = ReturnType<ReturnType<typeof asRecord<typeof topCustomer>>>

// Income dashboard

export type IncomeQuery = Permission & {
  type: string
  divisionCode?: string
  lineCustomer: string
  rmCode: string
  branchCode?: string
  regionCode?: string
}

/**
 * The table needs everything the income query has, plus a sort order and the income type to list.
 */
export type IncomeTableQuery = IncomeQuery & Order & { reportType: string; revenueType: string }

/** Income of one type in the last five periods, in millions of dong. The `DAY_…` fields are "DD/MM/YYYY". */
export const asIncomeChart = asRecord({
  REVENUE_TYPE: asText,
  BAL_T4: maybeNumber,
  BAL_T3: maybeNumber,
  BAL_T2: maybeNumber,
  BAL_T1: maybeNumber,
  BAL_T: maybeNumber,
  DAY_T4: asText,
  DAY_T3: asText,
  DAY_T2: asText,
  DAY_T1: asText,
  DAY_T: asText,
})
export type IncomeChartDTO = ReturnType<typeof asIncomeChart>

export const asIncomeTopCustomer = asRecord({
  ...topCustomer,
  BAL_D: maybeNumber,
  BAL_D1: maybeNumber,
  BAL_T1: maybeNumber,
  BAL_Y1: maybeNumber,
  NET_DAY: maybeNumber,
  NET_MON: maybeNumber,
  NET_YEAR: maybeNumber,
})
export type IncomeTopCustomerDTO = ReturnType<typeof asIncomeTopCustomer>

// Business dashboard

type BusinessBody = Permission & {
  branchCodecap2?: string
  lineCustomer: string
  rmCode: string
  lobNM?: string
}
/**
 * Common to the three chart requests below, which differ only in their product filters. The
 * request for top customers has a sort order instead of these two fields.
 */
type BusinessChartBody = BusinessBody & { reportType: string; timeType: string }
export type LoanChartBody = BusinessChartBody & { pdType: string; debtGroup: string; pdTerm: string }
export type DepoChartBody = BusinessChartBody & { pdType: string }
export type MdChartBody = BusinessChartBody & { productCode: string }
export type BusinessTopBody = BusinessBody & Order

/** Balance and net change of one period, in dong. The server only sends the fields of the requested chart. */
export const asBusinessChartRow = asRecord({
  D_SNAPSHOT_DT: asText,
  BAL_LOAN_T: asCount,
  NET_LOAN: asCount,
  BAL_DEPO_T: asCount,
  NET_DEPO: asCount,
  BAL_MD_T: asCount,
  NET_MD: asCount,
})
export type BusinessChartRow = ReturnType<typeof asBusinessChartRow>

/**
 * Loans, deposits and `MD` have the same seven fields each: four balances and three net changes.
 * All are optional to read, so code that shows them must handle missing amounts.
 */
export const asBusinessTopCustomer = asRecord({
  ...topCustomer,
  BAL_LOAN: maybeNumber,
  BAL_LOAN_D_1: maybeNumber,
  BAL_LOAN_M_1: maybeNumber,
  BAL_LOAN_Y_1: maybeNumber,
  NET_BAL_LOAN_D: maybeNumber,
  NET_BAL_LOAN_M: maybeNumber,
  NET_BAL_LOAN_Y: maybeNumber,
  BAL_DEPO: maybeNumber,
  BAL_DEPO_D_1: maybeNumber,
  BAL_DEPO_M_1: maybeNumber,
  BAL_DEPO_Y_1: maybeNumber,
  NET_BAL_DEPO_D: maybeNumber,
  NET_BAL_DEPO_M: maybeNumber,
  NET_BAL_DEPO_Y: maybeNumber,
  BAL_MD: maybeNumber,
  BAL_MD_D_1: maybeNumber,
  BAL_MD_M_1: maybeNumber,
  BAL_MD_Y_1: maybeNumber,
  NET_BAL_MD_D: maybeNumber,
  NET_BAL_MD_M: maybeNumber,
  NET_BAL_MD_Y: maybeNumber,
})
export type BusinessTopCustomerDTO = ReturnType<typeof asBusinessTopCustomer>

// Periodic reports and customer counts

/** `type` is "DAILY", "WEEKLY" or "MONTHLY". `dashboardValue` contains the report's rows as JSON. */
export const asPeriodReport = orEmpty(asRecord({ type: maybeText, dashboardValue: maybeText }))
export type PeriodReport = ReturnType<typeof asPeriodReport>

/**
 * One row type serves all three report types. Sorting uses `DATA_DATE`, `WEEK` or `MONTH`,
 * depending on the report. Weekly labels need the start and end dates, the others `DATA_DATE`.
 */
export const asPeriodRows = asList(
  asRecord({
    DATA_DATE: asText,
    DATA_START_DATE: asText,
    DATA_END_DATE: asText,
    WEEK: asCount,
    MONTH: asCount,
    HUYDONG: asCount,
    HDV_NET: asCount,
    DUNO: asCount,
    DUNO_NET: asCount,
    DTTTRR: asCount,
    DTTSRR: asCount,
    DTTTRR_TBT: asCount,
  }),
)
export type PeriodRow = ReturnType<typeof asPeriodRows>[number]

/**
 * Maps each category to its number of customers. Also contains the fields `code`, `title` and `keyConfig`.
 */
const asCategoryCounts = asDictionary(asTextOrNumber)
/**
 * Values can be text as well as numbers, because descriptive fields share the dictionary with the
 * counts.
 */
export type CategoryCounts = ReturnType<typeof asCategoryCounts>

/**
 * The same kind of dictionary three times, once for each way of grouping the customers.
 */
export const asCustomerCounts = orEmpty(
  asRecord({
    dashBoardStatusDTO: asCategoryCounts,
    dashBoardSegmentDTO: asCategoryCounts,
    dashboardClassificationDTO: asCategoryCounts,
  }),
)
