type Text = string | null

/**
 * An opening file: what the bank knows of a business account while it is being opened. The back end owns it; nearly
 * every answer carries the whole of it anew.
 */
export type OnboardingAccount = {
  /** There from the first save on. */
  id?: number
  /** How far it has come: 0 to 16. Up to 5 it is the page of the wizard. */
  step?: number | null
  /** Other than 0 once the opening was brought to an end before. */
  processDone?: number | null
  /** The level of the account that the papers allow: 1 or 3; 0 after a failed check. */
  customerLevel?: number | null
  /** One or two levels of approval in the customer's e-banking. */
  approvalLevel?: number | null

  accountNumber?: Text
  /** The beautiful number that is kept for it. */
  accountNumberBeautiful?: Text
  /** The same number, as the answers of the opening carry it. */
  beautifulAccountNumber?: Text
  accountPrice?: Text
  accountPriceInput?: Text
  customerCode?: Text
  qeltoActive?: boolean | null
  /** Approval codes sent so far. */
  numSendCode?: number | null
  timeExpired?: number | null
} & { [Field in keyof EnterpriseInfo]?: EnterpriseInfo[Field] | null }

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
  registrationIssuedDate?: string
  registrationIssuedAddress: string
  registrationIssuedFirstDate?: string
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

export type OfferedNumber = { accountId: string; priceNonVAT?: string | number | null }

/** The offered numbers of one length. */
export type NumberGroup = { accountLength: string; accountList?: OfferedNumber[] | null }

export type ServicePackage = { code: string; name: string }
export type BranchRM = { code?: Text; fullName?: Text; active?: boolean | null }
export type Country = { key: string; value: string }

/** What the screening for financial crime says of a customer. */
export type ScreeningResult = { caseStatus?: Text; message?: Text; ofsaaUrl?: Text }

/** Which screening is meant. */
export type ScreeningQuery = { onBoardingAccountId?: number; applicationID: string; transactionID: string }

export type LastScreening = {
  /** Whether the customer's data have changed since. */
  isChanged?: boolean | null
  previousStatus?: Text
  message?: Text
  ofsaaCheckCaseStatusResponseDTO?: {
    TRANSACTION_ID?: Text
    APPLICATION_ID?: Text
    OFSAAURL?: Text
  } | null
}

/** A paper, a photograph or a signature of an opening file. */
export type UploadedFile = {
  /** Tells it from the others as long as it is listed here. */
  id: string
  /** Where it lies on this device, if it was chosen here. */
  uri?: string
  name?: string
  type?: Text
  size?: number
  /** Why it could not be stored. */
  uploadError?: string

  // What only the back end fills, once it has stored the file.
  ecmFileId?: Text
  fileNameOriginal?: Text
  /** A value of `PROFILE_SALE_TYPE` */
  fileType?: number | null
  attachmentId?: string | number | null
}

export type StoredFile = Omit<UploadedFile, 'id' | 'uri' | 'name' | 'size' | 'uploadError'>
