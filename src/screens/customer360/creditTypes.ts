type Text = string | null
type Amount = number | string | null

/** What a business owes to other credit institutions. */
export type CreditInformationDTO = {
  customerCICDTOS?: CustomerCICDTO[] | null
  /** The day that the data are of, as it is to be shown. */
  dsnapShotDt?: Text
  totalCardAmt?: Amount
  totalBondAmt?: Amount
  totalCommtAmt?: Amount
}

/** One institution. Loans in đồng and in foreign currency, other duties in millions of đồng. */
export type CustomerCICDTO = {
  creditOrgName?: Text
  /** Debt group. */
  gprDebitLoan?: Amount
  debtShortVnd?: Amount
  debtShortUsd?: Amount
  debtMediumLongVnd?: Amount
  debtMediumLongUsd?: Amount
  debtOtherVnd?: Amount
  debtOtherUsd?: Amount
  debtBadVnd?: Amount
  debtBadUsd?: Amount
  totalLoanVND?: Amount
  totalLoanUSD?: Amount
  cardAmt?: Amount
  bondAmt?: Amount
  commtAmt?: Amount
  /** When the credit-information centre was asked. */
  cicDate?: Text
}

export type CollateralKind =
  'RealEstate' | 'Transport' | 'Machine' | 'Inventories' | 'Payable' | 'PaperValuation' | 'OtherAssets'

/** Number and value of the assets of each kind, over all institutions. Values are in millions of đồng. */
export type CollateralInformationDTO = {
  listCollateralBusiness?: CollateralBusinessDTO[] | null
} & { [Field in `${'totalAmount' | 'totalValue'}${CollateralKind}`]?: Amount }

/** What is pledged to one institution. */
export type CollateralBusinessDTO = {
  creditOrgName?: Text
  /** "DD-MMM-YY" */
  dsnapShotDt?: Text
} & { [Field in `${'amount' | 'value'}${CollateralKind}`]?: Amount }
