/** Whose customers the dashboard shows: those of an RM, or those of some branches. */
export type CustomerScope = {
  blockCode: string
  /** One code, or several joined by ",". */
  branchCodeCap2: string
  /** "DD/MM/YYYY", for the movement of customers "MM/YYYY" or "YYYY". */
  transactionDate: string
} & ({ rmCode: string } | { area: string; branchCodeCap1: string })

export type CustomerChartFilter = { rsId: string } & CustomerScope

/** Counts travel as numbers or as text; one that is missing is 0. */
type Counts<Name extends string> = Partial<Record<Name, number | string | null>>

type CountOf =
  | `St${'Active' | 'InActive' | 'Dormant' | 'Other'}`
  | `Targert${'Premier' | 'Vip' | 'Normal' | 'Other'}`
  | `Seg${'Vua' | 'Nho' | 'SieuNho' | 'Other' | 'CIB'}`
  | `ActiveQelto${'F' | '30D' | '60D' | '90D'}`
  | 'Oustnd'
  | 'Qelto'
  | 'Payroll'
  | 'New'

/** How many customers of each kind a branch has. */
export type CustomerProfileRow = Counts<'totalNbrCst' | `nbrCst${CountOf}`>

/** Customers of the e-banking and their transactions in one month ("YYYYMM") or year ("YYYY"). */
export type CustomerMovementRow = {
  month?: string | null
  year?: string | null
} & Counts<`nbr${'Cst' | 'Txn'}Qelto${'MTD' | 'YTD'}`>
