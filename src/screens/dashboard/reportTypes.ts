import type { Permission } from '#/session/usePermission'

type Amount = number | string | null
type Amounts<Name extends string> = Partial<Record<Name, Amount>>

type Order = { orderBy: string; sortBy: string }

/** A customer in one of the top lists; some of them number their rows. */
export type TopCustomer = {
  STT?: number
  CUSTOMER_ID: string
  CST_NM: string
  BRANCH_NAME_CAP1?: string
  BRANCH_NAME_CAP2?: string
  /** "DD/MM/YYYY" */
  D_SNAPSHOT_DT?: string
  businessRegistrationNumber?: string
  segment?: string
  taxCode?: string
  branchCode?: string
}

// Income

export type IncomeQuery = Permission & {
  type: string
  divisionCode?: string
  lineCustomer: string
  rmCode: string
  branchCode?: string
  regionCode?: string
}

export type IncomeTableQuery = IncomeQuery & Order & { reportType: string; revenueType: string }

/** The income of one kind in the last five periods, in millions of dong; `DAY_…` are "DD/MM/YYYY". */
export type IncomeChartDTO = { REVENUE_TYPE: string } & Amounts<`BAL_${Period}`> &
  Partial<Record<`DAY_${Period}`, string>>
type Period = 'T4' | 'T3' | 'T2' | 'T1' | 'T'

export type IncomeTopCustomerDTO = TopCustomer &
  Amounts<`BAL_${'D' | 'D1' | 'T1' | 'Y1'}` | `NET_${'DAY' | 'MON' | 'YEAR'}`>

// Business

type BusinessBody = Permission & {
  branchCodecap2?: string
  lineCustomer: string
  rmCode: string
  lobNM?: string
}
type BusinessChartBody = BusinessBody & { reportType: string; timeType: string }
export type LoanChartBody = BusinessChartBody & { pdType: string; debtGroup: string; pdTerm: string }
export type DepoChartBody = BusinessChartBody & { pdType: string }
export type MdChartBody = BusinessChartBody & { productCode: string }
export type BusinessTopBody = BusinessBody & Order

type Balance = 'LOAN' | 'DEPO' | 'MD'

/** Balance and net change of one period, in dong. */
export type BusinessChartRow = { D_SNAPSHOT_DT: string } & Amounts<`NET_${Balance}` | `BAL_${Balance}_T`>

export type BusinessTopCustomerDTO = TopCustomer &
  Amounts<`BAL_${Balance}${'' | '_D_1' | '_M_1' | '_Y_1'}` | `NET_BAL_${Balance}_${'D' | 'M' | 'Y'}`>

// The reports before these, whose periods come as a JSON text

/** `type` is "DAILY", "WEEKLY" or "MONTHLY". */
export type PeriodReport = { type?: string | null; dashboardValue?: string | null }

export type PeriodRow = {
  DATA_DATE?: string
  DATA_START_DATE?: string
  DATA_END_DATE?: string
  WEEK?: number
  MONTH?: number
} & Amounts<'HUYDONG' | 'HDV_NET' | 'DUNO' | 'DUNO_NET' | 'DTTTRR' | 'DTTSRR' | 'DTTTRR_TBT'>

/** How many customers there are of each category, among texts about the record itself. */
export type CategoryCounts = { code: string; title: string; keyConfig: string } & Record<
  string,
  string | number
>

export type CustomerCountsAnswer = {
  dashBoardStatusDTO?: CategoryCounts
  dashBoardSegmentDTO?: CategoryCounts
  dashboardClassificationDTO?: CategoryCounts
}
