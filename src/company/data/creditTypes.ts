import { asList, asRecord, asSent, asText, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** One institution. Loans in đồng and in foreign currency, other duties in millions of đồng. */
const asInstitution = asRecord({
  creditOrgName: asText,
  /** Debt group; the worst is saved with a lead. */
  gprDebitLoan: asSent,
  debtShortVnd: maybeNumber,
  debtShortUsd: maybeNumber,
  debtMediumLongVnd: maybeNumber,
  debtMediumLongUsd: maybeNumber,
  debtOtherVnd: maybeNumber,
  debtOtherUsd: maybeNumber,
  debtBadVnd: maybeNumber,
  debtBadUsd: maybeNumber,
  totalLoanVND: maybeNumber,
  totalLoanUSD: maybeNumber,
  cardAmt: maybeNumber,
  bondAmt: maybeNumber,
  commtAmt: maybeNumber,
  /** When the credit-information centre was asked. */
  cicDate: maybeText,
})
export type CustomerCICDTO = ReturnType<typeof asInstitution>

/** What a business owes to other credit institutions. */
export const asCreditInformation = orEmpty(
  asRecord({
    customerCICDTOS: asList(asInstitution),
    /** The day that the data are of, as it is to be shown. */
    dsnapShotDt: maybeText,
    totalCardAmt: maybeNumber,
    totalBondAmt: maybeNumber,
    totalCommtAmt: maybeNumber,
  }),
)
export type CreditInformationDTO = ReturnType<typeof asCreditInformation>

export type CollateralKind =
  'RealEstate' | 'Transport' | 'Machine' | 'Inventories' | 'Payable' | 'PaperValuation' | 'OtherAssets'

/** What is pledged to one institution. */
const asPledges = asRecord({
  creditOrgName: asText,
  /** "DD-MMM-YY" */
  dsnapShotDt: asText,
  amountRealEstate: maybeNumber,
  valueRealEstate: maybeNumber,
  amountTransport: maybeNumber,
  valueTransport: maybeNumber,
  amountMachine: maybeNumber,
  valueMachine: maybeNumber,
  amountInventories: maybeNumber,
  valueInventories: maybeNumber,
  amountPayable: maybeNumber,
  valuePayable: maybeNumber,
  amountPaperValuation: maybeNumber,
  valuePaperValuation: maybeNumber,
  amountOtherAssets: maybeNumber,
  valueOtherAssets: maybeNumber,
})

/** Number and value of the assets of each kind, over all institutions. Values are in millions of đồng. */
export const asCollateralInformation = orEmpty(
  asRecord({
    listCollateralBusiness: asList(asPledges),
    totalAmountRealEstate: maybeNumber,
    totalValueRealEstate: maybeNumber,
    totalAmountTransport: maybeNumber,
    totalValueTransport: maybeNumber,
    totalAmountMachine: maybeNumber,
    totalValueMachine: maybeNumber,
    totalAmountInventories: maybeNumber,
    totalValueInventories: maybeNumber,
    totalAmountPayable: maybeNumber,
    totalValuePayable: maybeNumber,
    totalAmountPaperValuation: maybeNumber,
    totalValuePaperValuation: maybeNumber,
    totalAmountOtherAssets: maybeNumber,
    totalValueOtherAssets: maybeNumber,
  }),
)
export type CollateralInformationDTO = ReturnType<typeof asCollateralInformation>
