import type { Permission } from '#/session/usePermission'

type Text = string | null
type Id = string | number

/** Who may be shown the number and the CVV of the cards. */
export type CardReleaserUser = {
  id: Id
  userId?: Text
  userName?: Text
  identityNo?: Text
  dateIssue?: Text
  placeIssue?: Text
  phone?: Text
  email?: Text
}

/** The customer of a request, and the one who will use its cards. */
export type CardCustomerInfo = {
  customerCode?: Text
  customerName?: Text
  registrationNumber?: Text
  registrationIssuedDate?: Text
  registrationIssuedAddress?: Text
  rmCode?: Text
  rmName?: Text
  cardUserName?: Text
  identificationNumber?: Text
  dateOfIssue?: Text
  placeOfIssue?: Text
  phoneNumber?: Text
  email?: Text
  address?: Text
  status?: number | null
  listReleaser?: CardReleaserUser[] | null
}

/** One card to identify. A saved one also carries whatever else the server has put into it. */
export type CardAccountRow = {
  /** Tells the rows apart as long as they are edited. */
  position?: number
  /** Whether it is complete and without fault. */
  validate?: boolean
  cardSerial?: Text
  cardId?: Text
  currentAccount?: Text
  /** "NAME OF THE USER/NAME OF THE COMPANY" */
  embossedName?: Text
  /** That of its request. */
  code?: Text
  /** "F" for full or "M" for the minimum */
  deductionRate?: Text
  paymentAccount?: Text
  id?: Id | null
}

export type CardDocumentEntry = {
  ecmFileId: string
  /** Where the file lies on this device, if it was chosen here. */
  uri?: string
  fileType?: string
}

/** The first step of a request. */
export type CardRequestFields = {
  issuingFree: number
  annualFree: number
  campaign: string
  taxcode: string
  customercode: string
  customerName: string
  rmCode: string
  rmName: string
  branchCode: string
  branchName: string
  lineOfCredit: number
} & Permission

/** A request as it grows in the wizard. What a saved one brings along is sent back with every edit. */
export type CardIdentificationRequest = {
  [Field in keyof CardRequestFields]?: CardRequestFields[Field] | null
} & {
  id?: Id | null
  code?: Text
  releaserId?: Id | null
  releaserUserId?: Text
  releaserName?: Text
  releaserIdNumber?: Text
  releaserIdIssueDate?: Text
  releaserIdIssueAddress?: Text
  releaserPhone?: Text
  releaserEmail?: Text
  accountDTOS?: CardAccountRow[]

  // What only the server fills.
  status?: number | null
  accounts?: CardAccountRow[] | null
  attachments?: CardDocumentEntry[] | null
  customername?: Text
  registrationNumber?: Text
  issueDate?: Text
  issueAddress?: Text
  cardholderName?: Text
  cardholderIdNumber?: Text
  cardholderIdIssueDate?: Text
  cardholderIdIssueAddress?: Text
}

export type CardRegistrationRow = {
  id: Id
  code?: Text
  customerCode?: Text
  taxCode?: Text
  customerName?: Text
  rmCode?: Text
  rmName?: Text
  managerCode?: Text
  managerName?: Text
  /** Milliseconds or an ISO text */
  updateDate?: string | number | null
  status?: number | null
}
