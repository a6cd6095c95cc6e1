import { unusableAnswer } from '#/api/appError'
import {
  asList,
  asRecord,
  asSent,
  asText,
  ifRecord,
  maybe,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from '#/api/readers'

/** The back end's key of an opening file or of a holder; there is none before the first save. */
export type StoredId = string | number | undefined

export const asStoredId: Reader<StoredId> = value => asSent(value) || undefined

export const isSameId = (one: StoredId, other: StoredId) => `${one}` === `${other}`

const accountMembers = {
  id: asStoredId,
  /** How far it has come: 0 to 16. Up to 5 it is the page of the wizard. */
  step: maybeNumber,
  /** Other than 0 once the opening was brought to an end before; 2 where the account exists already. */
  processDone: maybeNumber,
  /** The level of the account that the papers allow: 1 or 3; 0 after a failed check. */
  customerLevel: maybeNumber,
  /** One or two levels of approval in the customer's e-banking. */
  approvalLevel: maybeNumber,

  accountNumber: maybeText,
  /** The beautiful number that is kept for it. */
  accountNumberBeautiful: maybeText,
  /** The same number, as the answers of the opening carry it. */
  beautifulAccountNumber: maybeText,
  accountPrice: maybeText,
  accountPriceInput: maybeText,
  customerCode: maybeText,
  qeltoActive: maybeFlag,
  /** Approval codes sent so far. */
  numSendCode: maybeNumber,

  // As in `EnterpriseInfo`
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
  registrationIssuedDate: asSent,
  registrationIssuedFirstDate: asSent,
  licenseType: maybeNumber,
  addressTypeNum: maybeNumber,
}

/**
 * An opening file: what the bank knows of a business account while it is being opened. The back end owns it; nearly
 * every answer carries the whole of it anew.
 */
export const asOnboardingAccount = asRecord(accountMembers)
export type OnboardingAccount = ReturnType<typeof asOnboardingAccount>

/** What a call has to say of the opening file, where it has succeeded whatever that is. */
export const asAccountReply = ifRecord(accountMembers)

/** An opening file that can take the place of the held one: without its key nothing further could be done with it. */
export const asSavedAccount: Reader<OnboardingAccount> = value => {
  const account = asOnboardingAccount(value)
  if (account.id === undefined) throw unusableAnswer()
  return account
}

/** What the enterprise page edits. */
export type EnterpriseInfo = {
  fullName: string
  shortName: string
  accountName: string
  registrationAddProvince: string
  registrationAddDistrict: string
  registrationAddVillage: string
  /** House number and street */
  registrationAddress: string
  /** The names of the picked area in one text */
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
  /** The country of residence */
  residenceAddress: string
  /** A key of `LICENSE` */
  licenseType: number
  email: string
  parentBusiness: string
  parentBusinessName: string
  business: string
  businessName: string
  blockCode: string
  customerSegment: string
  /** A key of `INCOME_SEGMENTATION` */
  segmentByRevenue: string
  rmCode: string
  rmCrossSelling: string
  qeltoPackage: string
  /** Role codes joined by ";" */
  smsPhone: string
  /** Numbers joined by ";" */
  smsOtherPhone: string
  processDone: number
  /** A value of `ADDRESS_TYPE_NUM` */
  addressTypeNum: number
}

const asOfferedNumber = asRecord({ accountId: asText, priceNonVAT: asSent })
export type OfferedNumber = ReturnType<typeof asOfferedNumber>

/** The offered numbers of one length. */
export const asNumberGroup = asRecord({ accountLength: asText, accountList: asList(asOfferedNumber) })

export const asServicePackage = asRecord({ code: asText, name: asText })
export type ServicePackage = ReturnType<typeof asServicePackage>

export const asBranchRM = asRecord({ code: maybeText, fullName: maybeText, active: maybeFlag })
export type BranchRM = ReturnType<typeof asBranchRM>

export const asCountry = asRecord({ key: asText, value: asText })
export type Country = ReturnType<typeof asCountry>

/** What the screening for financial crime says of a customer. An odd answer is no failure, which could be bypassed. */
export const asScreeningResult = ifRecord({ caseStatus: maybeText, message: maybeText, ofsaaUrl: maybeText })
export type ScreeningResult = ReturnType<typeof asScreeningResult>

/** Which screening is meant. */
export type ScreeningQuery = {
  onBoardingAccountId: StoredId
  applicationID: string | number
  transactionID: string | number
}

export const asLastScreening = ifRecord({
  /** Whether the customer's data have changed since. */
  isChanged: maybeFlag,
  previousStatus: maybeText,
  message: maybeText,
  ofsaaCheckCaseStatusResponseDTO: maybe(
    asRecord({ TRANSACTION_ID: asSent, APPLICATION_ID: asSent, OFSAAURL: maybeText }),
  ),
})

/** A paper, a photograph or a signature, as the back end has stored it. */
export const asStoredFile = asRecord({
  type: maybeText,
  ecmFileId: maybeText,
  fileNameOriginal: maybeText,
  /** A value of `PROFILE_SALE_TYPE` */
  fileType: maybeNumber,
})
export type StoredFile = ReturnType<typeof asStoredFile>

/** A file of an opening file, stored or on its way there. */
export type UploadedFile = StoredFile & {
  /** Tells it from the others as long as it is listed here. */
  id: string
  /** Where it lies on this device, if it was chosen here. */
  uri?: string
  name?: string
  size?: number
  /** Why it could not be stored. */
  uploadError?: string
}
