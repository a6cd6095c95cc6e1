type Amount = number | string | null

/** What a customer brought in during one period, in đồng. */
export type CostIncomePeriodDTO = {
  /** Begins "YYYY-MM-DD". */
  transactionDate?: string | null
  /** Total operating income in percent. */
  toi?: Amount
  /** Net revenue before and after risk. */
  dtttrrI?: Amount
  dttsrrI?: Amount
  thulaiTindungA1?: Amount
  chiftpTindungB1?: Amount
  thuLaiKhacA2?: Amount
  thulaiTraiphieuA3?: Amount
  thuftpHuydongD1?: Amount
  chilaiHuydongC1?: Amount
  dvBaolanhE1?: Amount
  dvTtqtE2?: Amount
  thuKhac?: Amount
  fxNteE14?: Amount
  thuBatThuong?: Amount
}

/** A year and two months, `t1` the later one. */
export type CostIncomeDTO = {
  n1?: CostIncomePeriodDTO | null
  t1?: CostIncomePeriodDTO | null
  t2?: CostIncomePeriodDTO | null
}

/** The last twelve months: net revenue before risk in đồng, and the TOI as a fraction. */
export type ToiDTO = { DTTTRR?: Amount; TOI?: Amount }
