import { invalidResponseError } from '#/api/appError'
import {
  asList,
  asRecord,
  asRecordIfReadable,
  asText,
  asTextOrNumber,
  maybe,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from '#/api/readers'

/** Server id of an account-opening request or a signatory. Undefined until the first save. */
export type StoredId = string | number | undefined

export const asStoredId: Reader<StoredId> = value => asTextOrNumber(value) || undefined

export const isSameId = (one: StoredId, other: StoredId) => `${one}` === `${other}`

const accountMembers = {
  id: asStoredId,
  /** Progress of the account opening, from 0 to 16. Values up to 5 are also the index of the wizard page. */
  step: maybeNumber,
  /** State of the account: 0 = being opened, 1 = opening has ended, 2 = already existed. */
  processDone: maybeNumber,
  /** Account level: 3 if all data and documents are complete, otherwise 1. 0 means an error. */
  customerLevel: maybeNumber,
  /** How many people must approve a transaction in the customer's e-banking: 1 or 2. */
  approvalLevel: maybeNumber,

  accountNumber: maybeText,
  /** The vanity account number chosen for the customer. */
  accountNumberBeautiful: maybeText,
  /** `openAccountApi` returns `accountNumberBeautiful` under this name. */
  beautifulAccountNumber: maybeText,
  accountPrice: maybeText,
  accountPriceInput: maybeText,
  customerCode: maybeText,
  qeltoActive: maybeFlag,
  /** Number of approval codes sent so far. */
  numSendCode: maybeNumber,

  // The remaining fields are described in `EnterpriseInfo`.
  fullName: maybeText,
  shortName: maybeText,
  accountName: maybeText,
  registrationAddress: maybeText,
  registrationAddressFull: maybeText,
  currentAddress: maybeText,
  currentAddressFull: maybeText,
  taxCode: maybeText,
  registrationNumber: maybeText,
  registrationIssuedAddress: maybeText,
  residenceAddress: maybeText,
  email: maybeText,
  parentBusinessName: maybeText,
  businessName: maybeText,
  blockCode: maybeText,
  customerSegment: maybeText,
  segmentByRevenue: maybeText,
  rmCrossSelling: maybeText,
  qeltoPackage: maybeText,
  smsPhone: maybeText,
  smsOtherPhone: maybeText,
  registrationAddProvince: maybeText,
  registrationAddDistrict: maybeText,
  registrationAddVillage: maybeText,
  currentAddProvince: maybeText,
  currentAddDistrict: maybeText,
  currentAddVillage: maybeText,
  parentBusiness: maybeText,
  business: maybeText,
  registrationIssuedDate: asTextOrNumber,
  registrationIssuedFirstDate: asTextOrNumber,
  licenseType: maybeNumber,
  addressTypeNum: maybeNumber,
}

/** An account-opening request, with the data of the business account. */
export const asOnboardingAccount = asRecord(accountMembers)
export type OnboardingAccount = ReturnType<typeof asOnboardingAccount>

/** Reads the account-opening request from a response that may lack fields. Never fails. */
export const asAccountReply = asRecordIfReadable(accountMembers)

/** Reads a saved account-opening request. Throws if the id is missing, because later requests need it. */
export const asSavedAccount: Reader<OnboardingAccount> = value => {
  const account = asOnboardingAccount(value)
  if (account.id === undefined) throw invalidResponseError()
  return account
}

/** Data of the enterprise form. */
export type EnterpriseInfo = {
  fullName: string
  shortName: string
  accountName: string
  registrationAddProvince: string
  registrationAddDistrict: string
  registrationAddVillage: string
  /** House number and street. */
  registrationAddress: string
  /** Names of the selected province, district and ward, in one text. */
  registrationAddressFull: string
  currentAddProvince: string
  currentAddDistrict: string
  currentAddVillage: string
  currentAddress: string
  currentAddressFull: string
  taxCode: string
  registrationNumber: string
  registrationIssuedDate?: string | number
  registrationIssuedAddress: string
  registrationIssuedFirstDate?: string | number
  /** Code of the country of residence, such as "VN". */
  residenceAddress: string
  /** 1 = the enterprise has a business registration, 2 = it has a founding decision. A key of `LICENSE`. */
  licenseType: number
  email: string
  parentBusiness: string
  parentBusinessName: string
  business: string
  businessName: string
  blockCode: string
  customerSegment: string
  /** Revenue band, such as "1" for less than 20 billion VND: a key of `INCOME_SEGMENTATION`. */
  segmentByRevenue: string
  rmCode: string
  rmCrossSelling: string
  qeltoPackage: string
  /** Not phone numbers, but the roles of the signatories who receive SMS notifications, joined by ";". */
  smsPhone: string
  /** Further phone numbers that receive SMS notifications, joined by ";". */
  smsOtherPhone: string
  processDone: number
  /** Whether the addresses use the old or the new administrative areas: a value of `ADDRESS_TYPE_NUM`. */
  addressTypeNum: number
}

const asOfferedNumber = asRecord({ accountId: asText, priceNonVAT: asTextOrNumber })
export type OfferedNumber = ReturnType<typeof asOfferedNumber>

/** The available account numbers of one length. */
export const asNumberGroup = asRecord({ accountLength: asText, accountList: asList(asOfferedNumber) })

export const asServicePackage = asRecord({ code: asText, name: asText })
export type ServicePackage = ReturnType<typeof asServicePackage>

export const asBranchRM = asRecord({ code: maybeText, fullName: maybeText, active: maybeFlag })
export type BranchRM = ReturnType<typeof asBranchRM>

export const asCountry = asRecord({ key: asText, value: asText })
export type Country = ReturnType<typeof asCountry>

/**
 * Result of the financial crime screening. Unreadable fields are left out instead of causing an error. After
 * an error, the user may be able to continue without a screening.
 */
export const asScreeningResult = asRecordIfReadable({
  caseStatus: maybeText,
  message: maybeText,
  ofsaaUrl: maybeText,
})
export type ScreeningResult = ReturnType<typeof asScreeningResult>

/** Identifies one screening of a customer. */
export type ScreeningQuery = {
  onBoardingAccountId: StoredId
  applicationID: string | number
  transactionID: string | number
}

export const asLastScreening = asRecordIfReadable({
  /** Whether the customer's data has changed since the screening. */
  isChanged: maybeFlag,
  previousStatus: maybeText,
  message: maybeText,
  ofsaaCheckCaseStatusResponseDTO: maybe(
    asRecord({ TRANSACTION_ID: asTextOrNumber, APPLICATION_ID: asTextOrNumber, OFSAAURL: maybeText }),
  ),
})

/** A document, photo or signature that the server has stored. */
export const asStoredFile = asRecord({
  type: maybeText,
  ecmFileId: maybeText,
  fileNameOriginal: maybeText,
  /** What the file contains, such as the business registration: a value of `PROFILE_SALE_TYPE`. */
  fileType: maybeNumber,
})
export type StoredFile = ReturnType<typeof asStoredFile>

/** A file of an account-opening request, either stored or still being uploaded. */
export type UploadedFile = StoredFile & {
  /** Identifies the file in the app's lists. The server doesn't know this id. */
  id: string
  /** Location of the file on this device, until the server has stored it. */
  uri?: string
  name?: string
  size?: number
  /** Error message of a failed upload. */
  uploadError?: string
}
