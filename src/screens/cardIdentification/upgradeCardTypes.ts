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

/** A person whom the RM can allow to see card numbers and CVVs. The server calls this person "releaser". */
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

/** A company, and the person who will use its bank cards. */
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

/** A bank card in a card-linking request. */
export const asCard = asRecord({
  id: asTextOrNumber,
  cardSerial: maybeText,
  cardId: maybeText,
  currentAccount: maybeText,
  /** Names of the person and the company on the bank card, such as "Nguyen Van An/Tam Khang". */
  embossedName: maybeText,
  /** Code of the card-linking request that the bank card belongs to. */
  code: asTextOrNumber,
  /** How much of the card's debt is debited from `paymentAccount`: "F" for all of it, "M" for the minimum. */
  deductionRate: maybeText,
  paymentAccount: maybeText,
})

export type CardAccountRow = ReturnType<typeof asCard> & {
  /** Identifies the bank card in the app, because a new card has no `id` yet. */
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

/** Data that the app sends to create a card-linking request. */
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

/** A saved card-linking request, as the server sends it. */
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

/** A card-linking request with the fields that the app adds to it. */
export type CardIdentificationRequest = ReturnType<typeof asSavedRequest> &
  Partial<Pick<CardRequestFields, 'taxcode' | 'customerName' | keyof Permission>> & {
    accountDTOS?: CardAccountRow[]
    /** Documents from the wizard's upload step. */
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

/** Query for the list of card-linking requests. */
export type CardRegistrationQuery = {
  customerCode: string
  /** Tax code, business registration number, or number of the founding decision. */
  taxCode: string
  status: number | string
  page: number
  size: number
  /** Finds card-linking requests that were last updated between these two days. "" means no limit. */
  updateDateFrom: number | ''
  updateDateTo: number | ''
  rsId: string
  scope: 'VIEW'
}

declare module '#/utils/pubSub' {
  interface Topics {
    /** `query` replaces the filter. If omitted, the list keeps its filter and reloads in the background. */
    RELOAD_LiST_IDENTIFICATION_VISA: [query?: CardRegistrationQuery]
  }
}
