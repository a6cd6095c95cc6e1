import type { Permission } from '#/api/loginTypes'
import {
  asList,
  asRecord,
  asSent,
  asText,
  ifRecord,
  maybe,
  maybeFlag,
  maybeMoment,
  maybeText,
} from '#/api/readers'

/** A number of the server, or a text cut out of a notification. */
export type RequestId = number | string

/** The server sets a flag in many ways. */
export const maybeSet = maybe(value => !['0', 'false'].includes(asText(value)))

/** The steps that an approval runs through, numbered from 1; one without a status has failed or not run. */
export const asApprovalSteps = asList(asRecord({ name: asSent, status: maybeSet }))

export type ApprovalStep = ReturnType<typeof asApprovalSteps>[number]

/** What the manager has decided. */
const decision = {
  rmCbql: maybeText,
  nameCbql: maybeText,
  updateDateCbql: maybeMoment,
  reasonCbql: maybeText,
  infoApproves: asApprovalSteps,
}

/** The registration papers as they were read, as the registry has them and as the RM corrected them. */
const paperCheck = {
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
  /** Whether a refused request may only be completed. */
  approve: maybeSet,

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

  /** Whether a stored chief accountant may be changed. */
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

/** Which help a customer needs on its way into the online channel. */
export const asSupportRequest = asRecord({
  id: asSent,
  /** The business registration number. */
  mstInfo: maybeText,
  nameInfo: maybeText,
  phone: maybeText,
  email: maybeText,
  step: maybeText,
  status: maybeText,
  /** When the time to answer began. */
  sla: maybeMoment,
  errorDKKD: maybeText,
  /** Leads the customer on to where the request stopped. */
  deepLink: maybeText,

  /** The manager who received it, by code and name, then the RM. */
  rmCbtn: maybeText,
  nameCbtn: maybeText,
  rmCode: maybeText,
  nameRm: maybeText,
  updateFinishDate: maybeMoment,
  reason: maybeText,
  ...decision,
  ...paperCheck,
  ...caRegistration,
})

export type OnboardSupportRequest = ReturnType<typeof asSupportRequest>

/** Its `status` is "FAIL" where a step has failed. */
export const asApprovalReply = ifRecord({ ...decision, status: maybeText })

/** The choice and what is known of the chief accountant. */
export type ChiefAccountant = {
  /** "2" there is one, "1" one will follow, "3" there is none. */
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

/** What the RM has changed of a CA registration, and nothing else. */
export type CADraft = Partial<ChiefAccountant & Management> & {
  title?: string
  codePackageService?: string
  phoneNumber?: { phone: string[] }
  emailAccountNumber?: { email: string[] }
  /** When the e-statements begin. */
  startDate?: number
  /** "D" daily, "W" weekly, "M" monthly. */
  receiveFrequency?: string
}

/** Without the empty ones. */
const asTexts = (value: unknown) => asList(asText)(value).filter(Boolean)

/** The customer's services in the online channel. */
export const asServiceCADetail = asRecord({
  codePackageService: asText,
  lstCorpUserInfo: asList(
    asRecord({ userId: asText, userName: asText, email: asText, phone: asText, roleCode: asText }),
  ),
  infoAccountNumbers: asList(asRecord({ accountNumber: asText, phone: asTexts, email: asTexts })),
  receiveFrequency: asText,
  startDate: maybeMoment,
})

export type ServiceCADetail = ReturnType<typeof asServiceCADetail>

/** What a list of requests is searched by; an empty text sets no limit. */
export type OnboardSupportListRequest = Permission & {
  nameInfo: string
  mstInfo: string
  phone: string
  emailInfo: string
  step: string
  status: string[]
  /** The managers, which only the RM searches by. */
  cbtnRm?: string
  cbqlRm?: string
  /** The RM, whom only the manager searches by. */
  rmCode?: string
  startDate: number | ''
  endDate: number | ''
  pageSize: number
  pageNumber: number
}

/** What the RM has corrected of the papers, "" where nothing. */
export type Corrections = { mst: string; name: string; gttt: string; date: string }

export type SupportStatusChange = Permission &
  Corrections & {
    /** The status that the request is to take. */
    step: string
    reason: string
  }

/** A stored document; its type tells a PDF from a picture. */
const asContractFile = asRecord({ fileId: asText, fileType: maybeText, fileBase64: maybeText })

/** With `uri` if it was chosen on this device. */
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

/** What each tab of the CA registration is given; it hands all of it on to `CATabFooter`. */
export type CATabProps = {
  editable: boolean
  /** The manager's view. */
  isApprove?: boolean
  /** False once the customer has turned out to be identified already. */
  enableAction: boolean
  onPressEdit: () => void
  onSendApprove: () => void
}

/** Shows what is wrong and tells whether nothing is. */
export type Validated = { validateAll: () => boolean }
