import { asRecord, maybe, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** A customer's standing with the bank in one month. */
export const asBusinessSituationRow = asRecord({
  /** "MM/YYYY" */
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

/** How far a customer is exploited in one period. Two services tell it, each with figures of its own. */
const asPeriod = asRecord({
  /** "YYYY-MM-DD" */
  dataDate: maybeText,
  walletShare: maybeNumber,
  walletKorvel: maybeNumber,
  nbrPdHolding: maybeNumber,
  preprvNetRev: maybeNumber,

  // What the phone book reads.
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

/** A year and two months, the first one the later; SME customers have months of their own. */
export const asCustomerSituation = orEmpty(
  asRecord({
    dataY1: maybe(asPeriod),
    dataT1: maybe(asPeriod),
    dataT2: maybe(asPeriod),
    dataM1: maybe(asPeriod),
    dataM2: maybe(asPeriod),
  }),
)
export type CustomerSituationDTO = ReturnType<typeof asCustomerSituation>
