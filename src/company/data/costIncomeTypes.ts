import { asRecord, maybe, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** What a customer brought in during one period, in đồng. */
const asPeriod = asRecord({
  /** Begins "YYYY-MM-DD". */
  transactionDate: maybeText,
  /** Total operating income in percent. */
  toi: maybeNumber,
  /** Net revenue before and after risk. */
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

/** A year and two months, `t1` the later one. */
export const asCostIncome = orEmpty(
  asRecord({ n1: maybe(asPeriod), t1: maybe(asPeriod), t2: maybe(asPeriod) }),
)
export type CostIncomeDTO = ReturnType<typeof asCostIncome>

/** The last twelve months: net revenue before risk in đồng, and the TOI as a fraction. */
export const asToi = orEmpty(asRecord({ DTTTRR: maybeNumber, TOI: maybeNumber }))
