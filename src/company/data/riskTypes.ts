import { asList, asRecord, asText, maybeNumber, orEmpty } from '#/api/readers'

/** The rating of one loan plan. */
const asLoanRating = asRecord({
  loanId: asText,
  loaiPhuongAn: asText,
  ngayTaoPhuongAn: asText,
  scoreValue: asText,
})

export const asCreditRating = orEmpty(
  asRecord({ ketQuaXhtd: asText, listLoanInfoByLoanId: asList(asLoanRating) }),
)
export type CreditRatingDTO = ReturnType<typeof asCreditRating>

/** An asset that the customer has pledged to the bank. */
export const asRiskCollateral = asRecord({
  cltId: asText,
  /** A code of the category "ASSET_GROUP". */
  cltCd: asText,
  /** A code of the category "ASSET_TYPE". */
  cltType: asText,
  balFcy: maybeNumber,
  currency: asText,
  /** The contract that it secures. */
  arId: asText,
  percent: asText,
  /** "YYYY-MM-DD" */
  matDt: asText,
  description: asText,
})
export type RiskCollateralDTO = ReturnType<typeof asRiskCollateral>
