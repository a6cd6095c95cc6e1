type Text = string | null

export type CreditRatingDTO = { ketQuaXhtd?: Text; listLoanInfoByLoanId?: LoanRatingDTO[] | null }

/** The rating of one loan plan. */
export type LoanRatingDTO = {
  loanId?: Text
  loaiPhuongAn?: Text
  ngayTaoPhuongAn?: Text
  scoreValue?: Text | number
}

/** An asset that the customer has pledged to the bank. */
export type RiskCollateralDTO = {
  cltId?: Text
  /** A code of the category "ASSET_GROUP". */
  cltCd?: Text
  /** A code of the category "ASSET_TYPE". */
  cltType?: Text
  balFcy?: Text | number
  currency?: Text
  /** The contract that it secures. */
  arId?: Text
  percent?: Text | number
  /** "YYYY-MM-DD" */
  matDt?: Text
  description?: Text
}
