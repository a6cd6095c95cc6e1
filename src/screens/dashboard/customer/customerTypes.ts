import { asRecord, maybeNumber, maybeText } from '#/api/answers'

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
  totalNbrCst: maybeNumber,
  nbrCstStActive: maybeNumber,
  nbrCstStInActive: maybeNumber,
  nbrCstStDormant: maybeNumber,
  nbrCstStOther: maybeNumber,
  nbrCstTargertPremier: maybeNumber,
  nbrCstTargertVip: maybeNumber,
  nbrCstTargertNormal: maybeNumber,
  nbrCstTargertOther: maybeNumber,
  nbrCstSegVua: maybeNumber,
  nbrCstSegNho: maybeNumber,
  nbrCstSegSieuNho: maybeNumber,
  nbrCstSegOther: maybeNumber,
  nbrCstSegCIB: maybeNumber,
  nbrCstActiveQeltoF: maybeNumber,
  nbrCstActiveQelto30D: maybeNumber,
  nbrCstActiveQelto60D: maybeNumber,
  nbrCstActiveQelto90D: maybeNumber,
  nbrCstOustnd: maybeNumber,
  nbrCstQelto: maybeNumber,
  nbrCstPayroll: maybeNumber,
  nbrCstNew: maybeNumber,
})
export type CustomerProfileRow = ReturnType<typeof asCustomerProfile>

/** Customers of the e-banking and their transactions in one month ("YYYYMM") or year ("YYYY"). */
export const asCustomerMovement = asRecord({
  month: maybeText,
  year: maybeText,
  nbrCstQeltoMTD: maybeNumber,
  nbrTxnQeltoMTD: maybeNumber,
  nbrCstQeltoYTD: maybeNumber,
  nbrTxnQeltoYTD: maybeNumber,
})
export type CustomerMovementRow = ReturnType<typeof asCustomerMovement>
