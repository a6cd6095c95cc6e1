import type { Permission } from '#/api/loginTypes'
import {
  asList,
  asRecord,
  asRecordIfReadable,
  asText,
  asTextOrNumber,
  maybe,
  maybeDateTime,
  maybeFlag,
  maybeText,
} from '#/api/readers'

/** ID of a support request: a number from the server, or a text from a notification or a URL. */
export type RequestId = number | string

/** Parses a flag in a response. 0, false, "0" and "false" are false. */
export const maybeLooseFlag = maybe(value => !['0', 'false'].includes(asText(value)))

/**
 * The steps of an approval. `name` is the number of the step, and `status` is true if the step has succeeded.
 */
export const asApprovalSteps = asList(asRecord({ name: asTextOrNumber, status: maybeLooseFlag }))

export type ApprovalStep = ReturnType<typeof asApprovalSteps>[number]

/** The manager's decision on a support request. */
const decision = {
  rmCbql: maybeText,
  nameCbql: maybeText,
  updateDateCbql: maybeDateTime,
  reasonCbql: maybeText,
  infoApproves: asApprovalSteps,
}

/** Each value in three versions: from OCR, from the business register, and corrected by the RM. */
const ocrData = {
  mstOcr: maybeText,
  mstKhdt: maybeText,
  updateMst: maybeText,
  nameOcr: maybeText,
  nameKhdt: maybeText,
  updateName: maybeText,
  gtttOcr: maybeText,
  gtttKhdt: maybeText,
  updateGttt: maybeText,
  dateOcr: maybeText,
  dateKhdt: maybeText,
  updateDateNdd: maybeText,
}

const caRegistration = {
  /** Empty or "1906" until the bank has identified the customer. */
  sector: maybeText,
  /** If true, the RM can't edit a rejected support request. */
  approve: maybeLooseFlag,

  vietnameseName: maybeText,
  englishName: maybeText,
  shortName: maybeText,
  registrationNo: maybeText,
  establishDate: maybeText,
  registrationPlace: maybeText,
  fullAddress: maybeText,
  phoneNo: maybeText,
  emailAddress: maybeText,

  representName: maybeText,
  gender: maybeText,
  dateOfBirth: maybeText,
  nationality: maybeText,
  idType: maybeText,
  idCode: maybeText,
  dateOfIssue: maybeText,
  placeOfIssue: maybeText,
  title: maybeText,

  /** Whether the stored data of the chief accountant can be edited. */
  isFix: maybeFlag,
  infoChfAccountant: maybeText,
  representNameChfAccountant: maybeText,
  genderChfAccountant: maybeText,
  dateOfBirthChfAccountant: maybeText,
  idTypeChfAccountant: maybeText,
  idCodeChfAccountant: maybeText,
  dateOfIssueChfAccountant: maybeText,
  placeOfIssueChfAccountant: maybeText,
  addressChfAccountant: maybeText,
  phoneNoChfAccountant: maybeText,
  emailChfAccountant: maybeText,

  codeBusinessTypeLst: maybeText,
  turnover: maybeText,
  codeIndustry: maybeText,
  codeIndustrySub: maybeText,
  branchInfoCode: maybeText,
  branchInfoName: maybeText,
  relationshipManagerId: maybeText,
  relationshipManagerName: maybeText,
}

/** A request to help a customer finish an online registration. */
export const asSupportRequest = asRecord({
  id: asTextOrNumber,
  /** `mst` means "tax code", but this is the business registration number. */
  mstInfo: maybeText,
  nameInfo: maybeText,
  phone: maybeText,
  email: maybeText,
  step: maybeText,
  status: maybeText,
  /** The support request must be handled within 30 minutes after this time. */
  sla: maybeDateTime,
  errorDKKD: maybeText,
  /** Link that lets the customer resume an unfinished registration. */
  deepLink: maybeText,

  /** Code and name of the manager who received the support request. */
  rmCbtn: maybeText,
  nameCbtn: maybeText,
  /** Code and name of the RM who handles the support request. */
  rmCode: maybeText,
  nameRm: maybeText,
  updateFinishDate: maybeDateTime,
  reason: maybeText,
  ...decision,
  ...ocrData,
  ...caRegistration,
})

export type OnboardSupportRequest = ReturnType<typeof asSupportRequest>

/** Response when the manager approves a support request. `status` is "FAIL" if an approval step failed. */
export const asApprovalReply = asRecordIfReadable({ ...decision, status: maybeText })

/** Whether the company has a chief accountant, and that person's data. */
export type ChiefAccountant = {
  /** "2" if the company has a chief accountant, "1" if it will appoint one later, "3" if it has none. */
  infoChfAccountant: string
  representNameChfAccountant: string
  genderChfAccountant: string
  dateOfBirthChfAccountant: string
  idTypeChfAccountant: string
  idCodeChfAccountant: string
  dateOfIssueChfAccountant: string
  placeOfIssueChfAccountant: string
  addressChfAccountant: string
  phoneNoChfAccountant: string
  emailChfAccountant: string
}

export type Management = {
  codeBusinessTypeLst: string
  turnover: string
  codeIndustry: string
  codeIndustrySub: string
}

/** The RM's changes to an online banking registration. */
export type CADraft = Partial<ChiefAccountant & Management> & {
  title?: string
  codePackageService?: string
  phoneNumber?: { phone: string[] }
  emailAccountNumber?: { email: string[] }
  /** Start date of the e-statements, in milliseconds. */
  startDate?: number
  /** "D" daily, "W" weekly, "M" monthly. */
  receiveFrequency?: string
}

const asNonEmptyTexts = (value: unknown) => asList(asText)(value).filter(Boolean)

/** The customer's online services. */
export const asServiceCADetail = asRecord({
  codePackageService: asText,
  lstCorpUserInfo: asList(
    asRecord({ userId: asText, userName: asText, email: asText, phone: asText, roleCode: asText }),
  ),
  infoAccountNumbers: asList(
    asRecord({ accountNumber: asText, phone: asNonEmptyTexts, email: asNonEmptyTexts }),
  ),
  receiveFrequency: asText,
  startDate: maybeDateTime,
})

export type ServiceCADetail = ReturnType<typeof asServiceCADetail>

/** Search criteria for a list of support requests. An empty string matches everything. */
export type OnboardSupportListRequest = Permission & {
  nameInfo: string
  mstInfo: string
  phone: string
  emailInfo: string
  step: string
  status: string[]
  /** The manager who received the support request. May differ from `cbqlRm`. */
  cbtnRm?: string
  /** The manager who approved or rejected the support request. */
  cbqlRm?: string
  /** The RM who asked the manager to approve the support request. */
  rmCode?: string
  startDate: number | ''
  endDate: number | ''
  pageSize: number
  pageNumber: number
}

/** The RM's corrections of the OCR data. A field without a correction is "". */
export type Corrections = { mst: string; name: string; gttt: string; date: string }

export type SupportStatusChange = Permission &
  Corrections & {
    /** The new status of the support request. The server calls it `step`. */
    step: string
    reason: string
  }

/** A stored file, either a PDF or an image. */
const asContractFile = asRecord({ fileId: asText, fileType: maybeText, fileBase64: maybeText })

/** `uri` is the local copy of a file that was just uploaded. Other files have none. */
export type ContractFile = ReturnType<typeof asContractFile> & { uri?: string }

export const asContractFileSet = asRecord({
  contractOnboard: asList(asContractFile),
  appointmentChiefAccountant: asList(asContractFile),
  identificationChiefAccountant: asList(asContractFile),
  commitmentChiefAccountant: asList(asContractFile),
})

export type ContractFileSet = ReturnType<typeof asContractFileSet>

export const asIndustry = asRecord({ id: asText, loanPurpose: asText })

export type Industry = ReturnType<typeof asIndustry>

/** Props shared by the tabs of the online banking registration. Each tab passes them on to `CATabFooter`. */
export type CATabProps = {
  editable: boolean
  /** True if the support request was opened from the manager's list. */
  isApprove?: boolean
  /** If false, the status card shows no buttons. */
  enableAction: boolean
  onPressEdit: () => void
  onSendApprove: () => void
}

/** Ref handle of a form. `validateAll` shows the errors and returns true if there are none. */
export type ValidationHandle = { validateAll: () => boolean }
