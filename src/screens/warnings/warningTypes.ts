type Text = string | null
type Figure = number | string | null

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

export type WarningPage<Row> = { content?: Row[] | null; totalPages?: number } | null

/** A product or a service that is coming due. */
export type WarningProductDTO = {
  customerCode?: Text
  customerName?: Text
  /** The value of a common warning type. */
  typeName?: Text
  sla?: Figure
  contractNo?: Text
  productName?: Text
  amount?: Figure
  chgAmt?: Figure
  penalty?: Figure
  dueDate?: Text
  branchName?: Text
  rmName?: Text
  segment?: Text
  taxCode?: Text
  leadCode?: Text
  businessRegistrationNumber?: Text
}

/** A credit proposal on its way through the approval. */
export type SlaWarningRow = {
  CUSTOMER_ID?: Text
  CUSTOMER_NM?: Text
  RMAN_TIME?: Figure
  LOANID?: Text
  LOAN_TYPE_CHILD_NM?: Text
  LIMIT_TYPE?: Text
  TIME_USED?: Figure
  TAT_ETE?: Figure
  /** "YYYY/MM/DD HH:mm:ss" */
  END_DT?: Text
  /** The stage that it waits at. */
  NOTI?: Text
  RM_NAME?: Text
  BRANCH_NAME_CAP2?: Text
}

/** Revenue that a customer has promised to bring to the bank in return for a loan. */
export type RevenueCommitmentRow = {
  CST_CODE?: Text
  CST_NAME?: Text
  RMAN_TIME?: Figure
  LOAN_ID?: Text
  ID_TYPE?: Text
  FRST_DSBR_DT?: Text
  FREQUENCY?: Text
  CMMT_TYPE?: Text
  CMMT_TYPE_VAL?: Figure
  DSBR_REV?: Figure
  REAL_REV?: Figure
  TARGET_REV?: Figure
  ADL_REQ_REV?: Figure
  REV_END_DT?: Text
  /** Periods in breach, one after the other. */
  FAIL_PRD_NBR?: number | null
  RM_CODE?: Text
  RM_NAME?: Text
  BRANCH_CODE_CAP2?: Text
  BRANCH_NAME_CAP2?: Text
}
