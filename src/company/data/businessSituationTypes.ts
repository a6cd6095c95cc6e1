import { asRecord, maybe, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** A customer's loans, deposits and other figures for one month. */
export const asBusinessSituationRow = asRecord({
  /** Month as "MM/YYYY". */
  transactionDateFormat: maybeText,
  cstStatus: maybeText,
  cstTarget: maybeText,
  mdlLoanAmt: maybeNumber,
  shrLoanAmt: maybeNumber,
  limitAmt: maybeNumber,
  limitRate: maybeNumber,
  mdlNim: maybeNumber,
  shrNim: maybeNumber,
  depAmt: maybeNumber,
  casaAmt: maybeNumber,
  casaPct: maybeNumber,
  grtAmtYtd: maybeNumber,
  grtLmt: maybeNumber,
  grtRate: maybeNumber,
  grtAmtMtd: maybeNumber,
  tfAmt: maybeNumber,
  nbrPd: maybeNumber,
  nbrTxnDep: maybeNumber,
})
export type BusinessSituationRowDTO = ReturnType<typeof asBusinessSituationRow>

/** A customer's figures for one year or month. */
const asPeriod = asRecord({
  /** Date of the data, as "YYYY-MM-DD". */
  dataDate: maybeText,
  walletShare: maybeNumber,
  walletKorvel: maybeNumber,
  nbrPdHolding: maybeNumber,
  preprvNetRev: maybeNumber,

  // The following fields are only used in the phone book.
  walletSize: maybeNumber,
  nbrOfPrdLvl4: maybeNumber,
  dtttrrP: maybeNumber,
  argtLoanMedmLongAmtLcyYtd: maybeNumber,
  argtLoanShrAmtLcyYtd: maybeNumber,
  limitAmt: maybeNumber,
  limitRate: maybeNumber,
  nimBQTHD: maybeNumber,
  nimBQNH: maybeNumber,
  argtDepoAmtLcyYtd: maybeNumber,
  argtCasaAmtLcyYtd: maybeNumber,
  rateArgt: maybeNumber,
  argtGuaranteeAmtLcyYtd: maybeNumber,
  guaranteeLimitAmt: maybeNumber,
  guamanteeLimitRate: maybeNumber,
  argtGuaranteeAmtLcyMtd: maybeNumber,
  argtRevenueTfAmtLcyYtd: maybeNumber,
  frequencyOfRemTransactions: maybeNumber,
})
export type CustomerSituationPeriodDTO = ReturnType<typeof asPeriod>

/** A customer's figures for last year (`dataY1`), last month (`dataT1`) and the month before (`dataT2`). */
export const asCustomerSituation = orEmpty(
  asRecord({
    dataY1: maybe(asPeriod),
    dataT1: maybe(asPeriod),
    dataT2: maybe(asPeriod),
    // Last month (`dataM1`) and the month before (`dataM2`). Only shown for SME customers.
    dataM1: maybe(asPeriod),
    dataM2: maybe(asPeriod),
  }),
)
export type CustomerSituationDTO = ReturnType<typeof asCustomerSituation>
