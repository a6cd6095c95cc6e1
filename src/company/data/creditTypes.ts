import { asList, asRecord, asText, asTextOrNumber, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/**
 * A company's debts at one credit institution. `cardAmt`, `bondAmt` and `commtAmt` are in millions of đồng.
 */
const asInstitution = asRecord({
  creditOrgName: asText,
  /** Risk group of the company's debts. A higher number means a higher risk. */
  gprDebitLoan: asTextOrNumber,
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
  /** Date of the query to the national credit register. */
  cicDate: maybeText,
})
export type CustomerCICDTO = ReturnType<typeof asInstitution>

/** A company's debts at other credit institutions. */
export const asCreditInformation = orEmpty(
  asRecord({
    customerCICDTOS: asList(asInstitution),
    /** Date of the data, such as "30/11/2026". */
    dsnapShotDt: maybeText,
    totalCardAmt: maybeNumber,
    totalBondAmt: maybeNumber,
    totalCommtAmt: maybeNumber,
  }),
)
export type CreditInformationDTO = ReturnType<typeof asCreditInformation>

export type CollateralKind =
  'RealEstate' | 'Transport' | 'Machine' | 'Inventories' | 'Payable' | 'PaperValuation' | 'OtherAssets'

/** Collateral that a company has pledged to one institution. */
const asPledges = asRecord({
  creditOrgName: asText,
  /** Date of the data, such as "31-DEC-25". */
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

/**
 * A company's collateral. `totalAmount…` fields count the assets. `totalValue…` fields are in millions of
 * đồng.
 */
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
