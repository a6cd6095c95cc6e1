import type { Permission } from '#/api/loginTypes'
import {
  asList,
  asRecord,
  asText,
  asTextOrNumber,
  maybe,
  maybeDateTime,
  maybeNumber,
  maybeText,
} from '#/api/readers'

/** A user whom the RM can allow to see card numbers and CVVs. The server calls such a user "releaser". */
const asReleaser = asRecord({
  id: asTextOrNumber,
  userId: maybeText,
  userName: maybeText,
  identityNo: maybeText,
  dateIssue: maybeText,
  placeIssue: maybeText,
  phone: maybeText,
  email: maybeText,
})

export type CardReleaserUser = ReturnType<typeof asReleaser>

/** The customer of a card request, including the person who will use the bank cards. */
export const asCardCustomerInfo = asRecord({
  customerCode: maybeText,
  customerName: maybeText,
  registrationNumber: maybeText,
  registrationIssuedDate: maybeDateTime,
  registrationIssuedAddress: maybeText,
  rmCode: maybeText,
  rmName: maybeText,
  cardUserName: maybeText,
  identificationNumber: maybeText,
  dateOfIssue: maybeDateTime,
  placeOfIssue: maybeText,
  phoneNumber: maybeText,
  email: maybeText,
  address: maybeText,
  status: maybeNumber,
  listReleaser: asList(asReleaser),
})

export type CardCustomerInfo = ReturnType<typeof asCardCustomerInfo>

/** A bank card that a card request links to the customer. */
export const asCard = asRecord({
  id: asTextOrNumber,
  cardSerial: maybeText,
  cardId: maybeText,
  currentAccount: maybeText,
  /** User and company as embossed on the bank card, without accents, such as "Nguyen Van An/Tam Khang". */
  embossedName: maybeText,
  /** Code of the card request that the bank card belongs to. */
  code: asTextOrNumber,
  /** How much of the card's debt is debited from `paymentAccount`: "F" for all of it, "M" for the minimum. */
  deductionRate: maybeText,
  paymentAccount: maybeText,
})

export type CardAccountRow = ReturnType<typeof asCard> & {
  /** Identifies the card while it is being edited. */
  position?: number
  /** Whether all fields are filled in and valid. */
  validate?: boolean
}

const asAttachment = asRecord({ ecmFileId: asTextOrNumber })

export type CardDocumentEntry = ReturnType<typeof asAttachment> & {
  /** Local URI of a file that was chosen on this device. */
  uri?: string
  fileType?: string
}

/** Allows text, numbers or missing values for fields that are only displayed. */
export type DisplayValues<Fields> = { [Name in keyof Fields]?: string | number | null }

/** Fields that the wizard's first step saves. */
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

/** A card request as saved on the server. Every edit sends all of these fields back. */
export const asSavedRequest = asRecord({
  id: asTextOrNumber,
  code: asTextOrNumber,
  issuingFree: asTextOrNumber,
  annualFree: asTextOrNumber,
  campaign: asTextOrNumber,
  customercode: asTextOrNumber,
  rmCode: asTextOrNumber,
  rmName: asTextOrNumber,
  branchCode: asTextOrNumber,
  branchName: asTextOrNumber,
  lineOfCredit: asTextOrNumber,
  releaserId: asTextOrNumber,
  releaserUserId: asTextOrNumber,
  releaserName: asTextOrNumber,
  releaserIdNumber: asTextOrNumber,
  releaserIdIssueDate: asTextOrNumber,
  releaserIdIssueAddress: asTextOrNumber,
  releaserPhone: asTextOrNumber,
  releaserEmail: asTextOrNumber,

  // The following fields are set only by the server.
  status: asTextOrNumber,
  accounts: maybe(asList(asCard)),
  attachments: maybe(asList(asAttachment)),
  customername: asTextOrNumber,
  registrationNumber: asTextOrNumber,
  issueDate: asTextOrNumber,
  issueAddress: asTextOrNumber,
  cardholderName: asTextOrNumber,
  cardholderIdNumber: asTextOrNumber,
  cardholderIdIssueDate: asTextOrNumber,
  cardholderIdIssueAddress: asTextOrNumber,
})

/** A card request on the screens that edit or show it. */
export type CardIdentificationRequest = ReturnType<typeof asSavedRequest> &
  Partial<Pick<CardRequestFields, 'taxcode' | 'customerName' | keyof Permission>> & {
    accountDTOS?: CardAccountRow[]
    /** Documents from the upload step. */
    image?: CardDocumentEntry[]
  }

export const asRegistrationRow = asRecord({
  id: asTextOrNumber,
  code: asText,
  customerCode: asText,
  taxCode: asText,
  customerName: asText,
  rmCode: asText,
  rmName: asText,
  managerCode: asText,
  managerName: asText,
  updateDate: maybeDateTime,
  status: maybeNumber,
})

export type CardRegistrationRow = ReturnType<typeof asRegistrationRow>

/** Query for the list of card requests. */
export type CardRegistrationQuery = {
  customerCode: string
  /** Tax code, business registration number, or number of the founding decision. */
  taxCode: string
  status: number | string
  page: number
  size: number
  /** Finds card requests that were last updated between these two days. "" means no limit. */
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
