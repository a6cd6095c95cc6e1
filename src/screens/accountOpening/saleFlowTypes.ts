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
  /** Progress of the account opening, from 0 to 16. At 3, for example, the user uploads documents. */
  step: maybeNumber,
  /** 0 = account opening in progress, 1 = ended, 2 = the customer already had an account. */
  processDone: maybeNumber,
  /** Account level: 3 if all data and documents are complete, 1 if some are missing, 0 if the check failed. */
  customerLevel: maybeNumber,
  /** How many people must approve a transaction in the customer's e-banking: 1 or 2. */
  approvalLevel: maybeNumber,

  accountNumber: maybeText,
  /** The vanity account number chosen for the customer. */
  accountNumberBeautiful: maybeText,
  /** Another name for `accountNumberBeautiful`, used in some responses. */
  beautifulAccountNumber: maybeText,
  accountPrice: maybeText,
  accountPriceInput: maybeText,
  customerCode: maybeText,
  qeltoActive: maybeFlag,
  /** Number of codes sent so far for the manager's approval. */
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

/** Like `asOnboardingAccount`, but leaves out unreadable fields instead of throwing an error. */
export const asAccountReply = asRecordIfReadable(accountMembers)

/** Like `asOnboardingAccount`, but throws an error if the id is missing. */
export const asSavedAccount: Reader<OnboardingAccount> = value => {
  const account = asOnboardingAccount(value)
  if (account.id === undefined) throw invalidResponseError()
  return account
}

/** Data of the form that describes the enterprise. */
export type EnterpriseInfo = {
  fullName: string
  shortName: string
  accountName: string
  registrationAddProvince: string
  registrationAddDistrict: string
  registrationAddVillage: string
  /** House number and street. */
  registrationAddress: string
  /** The selected administrative areas, such as "Hà Nội - Phường Đống Đa". */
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
  /** A key of `LICENSE`: 1 = business registration, 2 = founding decision. */
  licenseType: number
  email: string
  parentBusiness: string
  parentBusinessName: string
  business: string
  businessName: string
  blockCode: string
  customerSegment: string
  /** A key of `INCOME_SEGMENTATION`, such as "1" for a revenue below 20 billion VND. */
  segmentByRevenue: string
  rmCode: string
  rmCrossSelling: string
  qeltoPackage: string
  /**
   * Despite its name, holds the role codes of the signatories who receive SMS notifications, such as "1;2".
   */
  smsPhone: string
  /** Further phone numbers that receive SMS notifications, joined by ";". */
  smsOtherPhone: string
  processDone: number
  /** Whether the addresses use the old or the new administrative areas. A value of `ADDRESS_TYPE_NUM`. */
  addressTypeNum: number
}

const asOfferedNumber = asRecord({ accountId: asText, priceNonVAT: asTextOrNumber })
export type OfferedNumber = ReturnType<typeof asOfferedNumber>

/** Available account numbers that all have `accountLength` digits. */
export const asNumberGroup = asRecord({ accountLength: asText, accountList: asList(asOfferedNumber) })

export const asServicePackage = asRecord({ code: asText, name: asText })
export type ServicePackage = ReturnType<typeof asServicePackage>

export const asBranchRM = asRecord({ code: maybeText, fullName: maybeText, active: maybeFlag })
export type BranchRM = ReturnType<typeof asBranchRM>

export const asCountry = asRecord({ key: asText, value: asText })
export type Country = ReturnType<typeof asCountry>

/**
 * Must not throw an error: after an error, the app lets the user continue without the financial crime
 * screening.
 */
export const asScreeningResult = asRecordIfReadable({
  caseStatus: maybeText,
  message: maybeText,
  ofsaaUrl: maybeText,
})
export type ScreeningResult = ReturnType<typeof asScreeningResult>

/** Identifies one financial crime screening of a customer. */
export type ScreeningQuery = {
  onBoardingAccountId: StoredId
  applicationID: string | number
  transactionID: string | number
}

export const asLastScreening = asRecordIfReadable({
  /** Whether the customer's data has changed since the last screening. */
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
  /** A value of `PROFILE_SALE_TYPE`, such as 0 for the business registration. */
  fileType: maybeNumber,
})
export type StoredFile = ReturnType<typeof asStoredFile>

/** A file of an account-opening request, before or after its upload. */
export type UploadedFile = StoredFile & {
  /** Identifies the file in the app's lists. The server doesn't know this id. */
  id: string
  /** Location of the file on this device. Undefined for uploaded files. */
  uri?: string
  name?: string
  size?: number
  /** Error message of a failed upload. */
  uploadError?: string
}
