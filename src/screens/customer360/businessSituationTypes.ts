type Text = string | null
type Amount = number | string | null

/** A customer's standing with the bank in one month. */
export type BusinessSituationRowDTO = {
  /** "MM/YYYY" */
  transactionDateFormat?: Text
  cstStatus?: Text
  cstTarget?: Text
  mdlLoanAmt?: Amount
  shrLoanAmt?: Amount
  limitAmt?: Amount
  limitRate?: Amount
  mdlNim?: Amount
  shrNim?: Amount
  depAmt?: Amount
  casaAmt?: Amount
  casaPct?: Amount
  grtAmtYtd?: Amount
  grtLmt?: Amount
  grtRate?: Amount
  grtAmtMtd?: Amount
  tfAmt?: Amount
  nbrPd?: Amount
  nbrTxnDep?: Amount
}

/** How far a customer is exploited in one period. Two services tell it, each with figures of its own. */
export type CustomerSituationPeriodDTO = {
  /** "YYYY-MM-DD" */
  dataDate?: Text
  walletShare?: Amount
  walletKorvel?: Amount
  nbrPdHolding?: Amount
  preprvNetRev?: Amount

  // What the phone book reads.
  walletSize?: Amount
  nbrOfPrdLvl4?: Amount
  dtttrrP?: Amount
  argtLoanMedmLongAmtLcyYtd?: Amount
  argtLoanShrAmtLcyYtd?: Amount
  limitAmt?: Amount
  limitRate?: Amount
  nimBQTHD?: Amount
  nimBQNH?: Amount
  argtDepoAmtLcyYtd?: Amount
  argtCasaAmtLcyYtd?: Amount
  rateArgt?: Amount
  argtGuaranteeAmtLcyYtd?: Amount
  guaranteeLimitAmt?: Amount
  guamanteeLimitRate?: Amount
  argtGuaranteeAmtLcyMtd?: Amount
  argtRevenueTfAmtLcyYtd?: Amount
  frequencyOfRemTransactions?: Amount
}

/** A year and two months, the first one the later; SME customers have months of their own. */
export type CustomerSituationDTO = {
  dataY1?: CustomerSituationPeriodDTO | null
  dataT1?: CustomerSituationPeriodDTO | null
  dataT2?: CustomerSituationPeriodDTO | null
  dataM1?: CustomerSituationPeriodDTO | null
  dataM2?: CustomerSituationPeriodDTO | null
}
