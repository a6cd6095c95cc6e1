import type { Permission } from '#/session/usePermission'

/** A number of the server, or a text cut out of a notification. */
export type RequestId = number | string

type Text = string | null
/** A text with date and time, or milliseconds. */
type Moment = string | number | null

/** One of the steps that an approval runs through, numbered from 1; without a status it has failed or not run. */
export type ApprovalStep = { name?: number | null; status?: boolean | number | null }

/** Which help a customer needs on its way into the online channel; any member may be missing. */
export type OnboardSupportRequest = {
  id?: number | null
  /** The business registration number. */
  mstInfo?: Text
  nameInfo?: Text
  phone?: Text
  email?: Text
  step?: Text
  status?: Text
  /** When the time to answer began. */
  sla?: Moment
  errorDKKD?: Text
  /** Leads the customer on to where the request stopped. */
  deepLink?: Text

  /** The manager who received it, by code and name, then the RM and the manager who decides. */
  rmCbtn?: Text
  nameCbtn?: Text
  rmCode?: Text
  nameRm?: Text
  rmCbql?: Text
  nameCbql?: Text
  updateDateCbql?: Moment
  reasonCbql?: Text
  updateFinishDate?: Moment
  reason?: Text
} & PaperCheck &
  CARegistration

/** The registration papers as they were read, as the registry has them and as the RM corrected them. */
type PaperCheck = {
  mstOcr?: Text
  mstKhdt?: Text
  updateMst?: Text
  nameOcr?: Text
  nameKhdt?: Text
  updateName?: Text
  gtttOcr?: Text
  gtttKhdt?: Text
  updateGttt?: Text
  dateOcr?: Text
  dateKhdt?: Text
  updateDateNdd?: Text
}

type CARegistration = {
  /** Empty or "1906" until the bank has identified the customer. */
  sector?: Text
  /** Whether a refused request may only be completed. */
  approve?: boolean | number | null
  infoApproves?: ApprovalStep[] | null

  vietnameseName?: Text
  englishName?: Text
  shortName?: Text
  registrationNo?: Text
  establishDate?: Text
  registrationPlace?: Text
  fullAddress?: Text
  phoneNo?: Text
  emailAddress?: Text

  representName?: Text
  gender?: Text
  dateOfBirth?: Text
  nationality?: Text
  idType?: Text
  idCode?: Text
  dateOfIssue?: Text
  placeOfIssue?: Text
  title?: Text

  /** Whether a stored chief accountant may be changed. */
  isFix?: boolean | null

  branchInfoCode?: Text
  branchInfoName?: Text
  relationshipManagerId?: Text
  relationshipManagerName?: Text
} & { [Field in keyof ChiefAccountant | keyof Management]?: Text }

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

/** The customer's services in the online channel. */
export type ServiceCADetail = {
  codePackageService?: Text
  lstCorpUserInfo?: QeltoUser[] | null
  infoAccountNumbers?: { accountNumber?: Text; phone?: string[] | null; email?: string[] | null }[] | null
  receiveFrequency?: Text
  startDate?: Moment
}

export type QeltoUser = { userId?: Text; userName?: Text; email?: Text; phone?: Text; roleCode?: Text }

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

export type ApprovalReply = Pick<
  OnboardSupportRequest,
  'updateDateCbql' | 'nameCbql' | 'reasonCbql' | 'rmCbql' | 'infoApproves' | 'status'
>

/** A stored document; its kind tells a PDF from a picture. */
export type ContractFile = { fileId?: Text; fileType?: Text; fileBase64?: Text; uri?: string }

export type ContractFileSet = {
  contractOnboard?: ContractFile[] | null
  appointmentChiefAccountant?: ContractFile[] | null
  identificationChiefAccountant?: ContractFile[] | null
  commitmentChiefAccountant?: ContractFile[] | null
}

export type Industry = { id?: Text; loanPurpose?: Text }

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
