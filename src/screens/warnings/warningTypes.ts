import { asRecord, asSent, asText, maybeNumber } from '#/api/readers'

/** `status` is a due status, `dueDate` the value of a common due date; empty lists stand for all. */
export type ProductWarningSearch = {
  page: number
  size: number
  rsId: string
  scope: 'VIEW'
  searchAdvanced: string
  typeWarning: string
  status: string | null
  dueDate: string
  listBranch: string[]
  listRm: string[]
}

/** What the reports on both kinds of management warnings are asked with; codes are separated by commas. */
type ReportSearch = {
  page: 0
  size: number
  rsId: string
  scope: 'VIEW'
  typeWarning: string
  status: string | null
  branchCodecap2: string
  rmCode: string
  lobNm: 'SME'
  noti: 'ALL'
}

export type SlaWarningSearch = ReportSearch & { findCustomer: string; dueTime: string }
export type RevenueCommitmentSearch = ReportSearch & { customerInf: string }

/** A product or a service that is coming due. Its amounts are shown as they come. */
export const asWarningProduct = asRecord({
  customerCode: asText,
  customerName: asText,
  /** The value of a common warning type. */
  typeName: asText,
  sla: maybeNumber,
  contractNo: asText,
  productName: asText,
  amount: asSent,
  chgAmt: asSent,
  penalty: asSent,
  dueDate: asSent,
  branchName: asText,
  rmName: asText,
  segment: asText,
  taxCode: asText,
  leadCode: asText,
  businessRegistrationNumber: asText,
})
export type WarningProductDTO = ReturnType<typeof asWarningProduct>

/** A credit proposal on its way through the approval. */
export const asSlaWarning = asRecord({
  CUSTOMER_ID: asText,
  CUSTOMER_NM: asText,
  RMAN_TIME: asSent,
  LOANID: asText,
  LOAN_TYPE_CHILD_NM: asText,
  LIMIT_TYPE: asText,
  TIME_USED: asSent,
  TAT_ETE: asSent,
  /** "YYYY/MM/DD HH:mm:ss" */
  END_DT: asText,
  /** The stage that it waits at. */
  NOTI: asText,
  RM_NAME: asText,
  BRANCH_NAME_CAP2: asText,
})
export type SlaWarningRow = ReturnType<typeof asSlaWarning>

/** Revenue that a customer has promised to bring to the bank in return for a loan. */
export const asRevenueCommitment = asRecord({
  CST_CODE: asText,
  CST_NAME: asText,
  RMAN_TIME: asSent,
  LOAN_ID: asText,
  ID_TYPE: asText,
  FRST_DSBR_DT: asText,
  FREQUENCY: asText,
  CMMT_TYPE: asText,
  CMMT_TYPE_VAL: asSent,
  DSBR_REV: asSent,
  REAL_REV: asSent,
  TARGET_REV: asSent,
  ADL_REQ_REV: asSent,
  REV_END_DT: asText,
  /** Periods in breach, one after the other. */
  FAIL_PRD_NBR: maybeNumber,
  RM_CODE: asText,
  RM_NAME: asText,
  BRANCH_CODE_CAP2: asText,
  BRANCH_NAME_CAP2: asText,
})
export type RevenueCommitmentRow = ReturnType<typeof asRevenueCommitment>
