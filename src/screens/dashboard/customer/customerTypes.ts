import { asRecord, asText, maybeText } from '#/api/readers'

/** A count is its leading digits: 12.7 is 12, a missing one is 0. */
const asWhole = (value: unknown) => Number.parseInt(asText(value).replaceAll(',', ''), 10) || 0

/** Whose customers the dashboard shows: those of an RM, or those of some branches. */
export type CustomerScope = {
  blockCode: string
  /** One code, or several joined by ",". */
  branchCodeCap2: string
  /** "DD/MM/YYYY", for the movement of customers "MM/YYYY" or "YYYY". */
  transactionDate: string
} & ({ rmCode: string } | { area: string; branchCodeCap1: string })

export type CustomerChartFilter = { rsId: string } & CustomerScope

/** How many customers of each kind a branch has. */
export const asCustomerProfile = asRecord({
  totalNbrCst: asWhole,
  nbrCstStActive: asWhole,
  nbrCstStInActive: asWhole,
  nbrCstStDormant: asWhole,
  nbrCstStOther: asWhole,
  nbrCstTargertPremier: asWhole,
  nbrCstTargertVip: asWhole,
  nbrCstTargertNormal: asWhole,
  nbrCstTargertOther: asWhole,
  nbrCstSegVua: asWhole,
  nbrCstSegNho: asWhole,
  nbrCstSegSieuNho: asWhole,
  nbrCstSegOther: asWhole,
  nbrCstSegCIB: asWhole,
  nbrCstActiveQeltoF: asWhole,
  nbrCstActiveQelto30D: asWhole,
  nbrCstActiveQelto60D: asWhole,
  nbrCstActiveQelto90D: asWhole,
  nbrCstOustnd: asWhole,
  nbrCstQelto: asWhole,
  nbrCstPayroll: asWhole,
  nbrCstNew: asWhole,
})
export type CustomerProfileRow = ReturnType<typeof asCustomerProfile>

/** Customers of the e-banking and their transactions in one month ("YYYYMM") or year ("YYYY"). */
export const asCustomerMovement = asRecord({
  month: maybeText,
  year: maybeText,
  nbrCstQeltoMTD: asWhole,
  nbrTxnQeltoMTD: asWhole,
  nbrCstQeltoYTD: asWhole,
  nbrTxnQeltoYTD: asWhole,
})
export type CustomerMovementRow = ReturnType<typeof asCustomerMovement>
