import { asRecord, maybe, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** A customer's income and costs in one year or month, in đồng. */
const asPeriod = asRecord({
  /** The year or month of these figures, as a date such as "2026-11-30T00:00:00.000+0700". */
  transactionDate: maybeText,
  /** Shown in the row "TOI (%)": 3.5 means 3.5 %. */
  toi: maybeNumber,
  /** Net revenue before (`dtttrrI`) and after (`dttsrrI`) risk provisions. */
  dtttrrI: maybeNumber,
  dttsrrI: maybeNumber,
  thulaiTindungA1: maybeNumber,
  chiftpTindungB1: maybeNumber,
  thuLaiKhacA2: maybeNumber,
  thulaiTraiphieuA3: maybeNumber,
  thuftpHuydongD1: maybeNumber,
  chilaiHuydongC1: maybeNumber,
  dvBaolanhE1: maybeNumber,
  dvTtqtE2: maybeNumber,
  thuKhac: maybeNumber,
  fxNteE14: maybeNumber,
  thuBatThuong: maybeNumber,
})
export type CostIncomePeriodDTO = ReturnType<typeof asPeriod>

/** A customer's income and costs for last year (`n1`), last month (`t1`) and the month before (`t2`). */
export const asCostIncome = orEmpty(
  asRecord({ n1: maybe(asPeriod), t1: maybe(asPeriod), t2: maybe(asPeriod) }),
)
export type CostIncomeDTO = ReturnType<typeof asCostIncome>

/** A customer's figures for the last twelve months. `TOI` is a fraction: 0.035 means 3.5 %. */
export const asToi = orEmpty(asRecord({ DTTTRR: maybeNumber, TOI: maybeNumber }))
