import { asRecord, asText, maybeText } from '#/api/readers'

/** Reads a count as a whole number: "1,200.7" is 1200, a missing value is 0. */
const asWholeNumber = (value: unknown) => Number.parseInt(asText(value).replaceAll(',', ''), 10) || 0

/** Filter values of the customer dashboard: either one RM or a set of branches. */
export type CustomerScope = {
  blockCode: string
  /** One branch code, or several joined by ",". Can be "" if an RM is selected. */
  branchCodeCap2: string
  /** "DD/MM/YYYY". For the line chart, "MM/YYYY" or "YYYY". */
  transactionDate: string
} & ({ rmCode: string } | { area: string; branchCodeCap1: string })

export type CustomerChartFilter = { rsId: string } & CustomerScope

/** Customer counts of one branch, for example by status or segment. */
export const asCustomerProfile = asRecord({
  totalNbrCst: asWholeNumber,
  nbrCstStActive: asWholeNumber,
  nbrCstStInActive: asWholeNumber,
  nbrCstStDormant: asWholeNumber,
  nbrCstStOther: asWholeNumber,
  nbrCstTargertPremier: asWholeNumber,
  nbrCstTargertVip: asWholeNumber,
  nbrCstTargertNormal: asWholeNumber,
  nbrCstTargertOther: asWholeNumber,
  nbrCstSegVua: asWholeNumber,
  nbrCstSegNho: asWholeNumber,
  nbrCstSegSieuNho: asWholeNumber,
  nbrCstSegOther: asWholeNumber,
  nbrCstSegCIB: asWholeNumber,
  nbrCstActiveQeltoF: asWholeNumber,
  nbrCstActiveQelto30D: asWholeNumber,
  nbrCstActiveQelto60D: asWholeNumber,
  nbrCstActiveQelto90D: asWholeNumber,
  nbrCstOustnd: asWholeNumber,
  nbrCstQelto: asWholeNumber,
  nbrCstPayroll: asWholeNumber,
  nbrCstNew: asWholeNumber,
})
export type CustomerProfileRow = ReturnType<typeof asCustomerProfile>

/** Numbers of e-banking customers and transactions in one month ("YYYYMM") or one year ("YYYY"). */
export const asCustomerMovement = asRecord({
  month: maybeText,
  year: maybeText,
  nbrCstQeltoMTD: asWholeNumber,
  nbrTxnQeltoMTD: asWholeNumber,
  nbrCstQeltoYTD: asWholeNumber,
  nbrTxnQeltoYTD: asWholeNumber,
})
export type CustomerMovementRow = ReturnType<typeof asCustomerMovement>
