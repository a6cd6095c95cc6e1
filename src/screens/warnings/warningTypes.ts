import { asRecord, asText, asTextOrNumber, maybeNumber } from '#/api/readers'

/** Request body for loading warnings about products. */
export type ProductWarningSearch = {
  page: number
  size: number
  rsId: string
  scope: 'VIEW'
  searchAdvanced: string
  typeWarning: string
  status: string | null
  dueDate: string
  /** Branch codes. An empty list means all branches. */
  listBranch: string[]
  /** RM codes. An empty list means all RMs. */
  listRm: string[]
}

/** Search fields that the SLA report and the report on revenue commitments have in common. */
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

/** A product whose due date is near or has passed. */
export const asWarningProduct = asRecord({
  customerCode: asText,
  customerName: asText,
  /** Code of the warning type, despite the name of the field. */
  typeName: asText,
  sla: maybeNumber,
  contractNo: asText,
  productName: asText,
  amount: asTextOrNumber,
  chgAmt: asTextOrNumber,
  penalty: asTextOrNumber,
  dueDate: asTextOrNumber,
  branchName: asText,
  rmName: asText,
  segment: asText,
  taxCode: asText,
  leadCode: asText,
  businessRegistrationNumber: asText,
})
export type WarningProductDTO = ReturnType<typeof asWarningProduct>

/** A warning about the time left to process a credit proposal. */
export const asSlaWarning = asRecord({
  CUSTOMER_ID: asText,
  CUSTOMER_NM: asText,
  RMAN_TIME: asTextOrNumber,
  LOANID: asText,
  LOAN_TYPE_CHILD_NM: asText,
  LIMIT_TYPE: asText,
  TIME_USED: asTextOrNumber,
  TAT_ETE: asTextOrNumber,
  /** Deadline for processing the credit proposal, as "YYYY/MM/DD HH:mm:ss". */
  END_DT: asText,
  /** Stage of the credit proposal, from "1" to "4". */
  NOTI: asText,
  RM_NAME: asText,
  BRANCH_NAME_CAP2: asText,
})
export type SlaWarningRow = ReturnType<typeof asSlaWarning>

/** Revenue that a customer has committed to bring to the bank in return for a loan. */
export const asRevenueCommitment = asRecord({
  CST_CODE: asText,
  CST_NAME: asText,
  RMAN_TIME: asTextOrNumber,
  LOAN_ID: asText,
  ID_TYPE: asText,
  FRST_DSBR_DT: asText,
  FREQUENCY: asText,
  CMMT_TYPE: asText,
  CMMT_TYPE_VAL: asTextOrNumber,
  DSBR_REV: asTextOrNumber,
  REAL_REV: asTextOrNumber,
  TARGET_REV: asTextOrNumber,
  ADL_REQ_REV: asTextOrNumber,
  REV_END_DT: asText,
  /** How many periods in a row the customer has failed to bring the promised revenue. */
  FAIL_PRD_NBR: maybeNumber,
  RM_CODE: asText,
  RM_NAME: asText,
  BRANCH_CODE_CAP2: asText,
  BRANCH_NAME_CAP2: asText,
})
export type RevenueCommitmentRow = ReturnType<typeof asRevenueCommitment>
