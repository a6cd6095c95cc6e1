import { asList, asRecord, asText, maybeNumber, orEmpty } from '#/api/readers'

/** Credit rating of one loan proposal. */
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
  /** Code of the asset's group. `listCommonByCode('ASSET_GROUP')` returns the names. */
  cltCd: asText,
  /** Code of the asset's type. `listCommonByCode('ASSET_TYPE')` returns the names. */
  cltType: asText,
  balFcy: maybeNumber,
  currency: asText,
  /** Contract number. */
  arId: asText,
  percent: asText,
  /** Due date as "YYYY-MM-DD". */
  matDt: asText,
  description: asText,
})
export type RiskCollateralDTO = ReturnType<typeof asRiskCollateral>
