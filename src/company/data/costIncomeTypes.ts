import { asRecord, maybe, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** A customer's income and costs in one period, in đồng. */
const asPeriod = asRecord({
  /** Date in this period, as a text that starts with "YYYY-MM-DD". The column title is made from it. */
  transactionDate: maybeText,
  /** Total operating income (TOI) as a percentage, not in đồng: 3.5 means 3.5 %. */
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

/** A customer's income and costs in one year (`n1`) and two months. `t1` is later than `t2`. */
export const asCostIncome = orEmpty(
  asRecord({ n1: maybe(asPeriod), t1: maybe(asPeriod), t2: maybe(asPeriod) }),
)
export type CostIncomeDTO = ReturnType<typeof asCostIncome>

/**
 * Figures of the last twelve months. `DTTTRR` is the net revenue before risk provisions, in đồng. `TOI` is a
 * ratio: 0.035 is shown as 3.5 %.
 */
export const asToi = orEmpty(asRecord({ DTTTRR: maybeNumber, TOI: maybeNumber }))
