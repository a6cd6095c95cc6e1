import type { Permission } from '#/api/loginTypes'
import { asList, asRecord, asSent, asText, maybe, maybeMoment, maybeNumber, maybeText } from '#/api/readers'

/** Who may be shown the number and the CVV of the cards. */
const asReleaser = asRecord({
  id: asSent,
  userId: maybeText,
  userName: maybeText,
  identityNo: maybeText,
  dateIssue: maybeText,
  placeIssue: maybeText,
  phone: maybeText,
  email: maybeText,
})

export type CardReleaserUser = ReturnType<typeof asReleaser>

/** The customer of a request, and the one who will use its cards. */
export const asCardCustomerInfo = asRecord({
  customerCode: maybeText,
  customerName: maybeText,
  registrationNumber: maybeText,
  registrationIssuedDate: maybeMoment,
  registrationIssuedAddress: maybeText,
  rmCode: maybeText,
  rmName: maybeText,
  cardUserName: maybeText,
  identificationNumber: maybeText,
  dateOfIssue: maybeMoment,
  placeOfIssue: maybeText,
  phoneNumber: maybeText,
  email: maybeText,
  address: maybeText,
  status: maybeNumber,
  listReleaser: asList(asReleaser),
})

export type CardCustomerInfo = ReturnType<typeof asCardCustomerInfo>

/** One card to identify. A saved one also carries whatever else the server has put into it. */
export const asCard = asRecord({
  id: asSent,
  cardSerial: maybeText,
  cardId: maybeText,
  currentAccount: maybeText,
  /** "NAME OF THE USER/NAME OF THE COMPANY" */
  embossedName: maybeText,
  /** That of its request. */
  code: asSent,
  /** "F" for full or "M" for the minimum */
  deductionRate: maybeText,
  paymentAccount: maybeText,
})

export type CardAccountRow = ReturnType<typeof asCard> & {
  /** Tells the rows apart as long as they are edited. */
  position?: number
  /** Whether it is complete and without fault. */
  validate?: boolean
}

const asAttachment = asRecord({ ecmFileId: asSent })

export type CardDocumentEntry = ReturnType<typeof asAttachment> & {
  /** Where the file lies on this device, if it was chosen here. */
  uri?: string
  fileType?: string
}

/** To be read only: what a saved request adds to it comes as a text or as a number. */
export type Shown<Fields> = { [Name in keyof Fields]?: string | number | null }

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

/** A request as the server holds it; all of it is sent back with every edit. */
export const asSavedRequest = asRecord({
  id: asSent,
  code: asSent,
  issuingFree: asSent,
  annualFree: asSent,
  campaign: asSent,
  customercode: asSent,
  rmCode: asSent,
  rmName: asSent,
  branchCode: asSent,
  branchName: asSent,
  lineOfCredit: asSent,
  releaserId: asSent,
  releaserUserId: asSent,
  releaserName: asSent,
  releaserIdNumber: asSent,
  releaserIdIssueDate: asSent,
  releaserIdIssueAddress: asSent,
  releaserPhone: asSent,
  releaserEmail: asSent,

  // What only the server fills.
  status: asSent,
  accounts: maybe(asList(asCard)),
  attachments: maybe(asList(asAttachment)),
  customername: asSent,
  registrationNumber: asSent,
  issueDate: asSent,
  issueAddress: asSent,
  cardholderName: asSent,
  cardholderIdNumber: asSent,
  cardholderIdIssueDate: asSent,
  cardholderIdIssueAddress: asSent,
})

/** A request as it grows in the wizard. */
export type CardIdentificationRequest = ReturnType<typeof asSavedRequest> &
  Partial<Pick<CardRequestFields, 'taxcode' | 'customerName' | keyof Permission>> & {
    accountDTOS?: CardAccountRow[]
    /** The documents with which the upload page was left. */
    image?: CardDocumentEntry[]
  }

export const asRegistrationRow = asRecord({
  id: asSent,
  code: asText,
  customerCode: asText,
  taxCode: asText,
  customerName: asText,
  rmCode: asText,
  rmName: asText,
  managerCode: asText,
  managerName: asText,
  updateDate: maybeMoment,
  status: maybeNumber,
})

export type CardRegistrationRow = ReturnType<typeof asRegistrationRow>

/** What the list of card identifications is asked for. */
export type CardRegistrationQuery = {
  customerCode: string
  /** Or the number of a registration or a founding decision */
  taxCode: string
  status: number | string
  page: number
  size: number
  /** The beginning of the first and of the last day, in milliseconds; "" leaves that side open. */
  updateDateFrom: number | ''
  updateDateTo: number | ''
  rsId: string
  scope: 'VIEW'
}

declare module '#/utils/pubSub' {
  interface Topics {
    RELOAD_LiST_IDENTIFICATION_VISA: [query: CardRegistrationQuery]
  }
}
