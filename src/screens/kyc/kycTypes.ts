import { asList, asRecord, asText, maybe, maybeMoment, maybeText } from '#/api/readers'

/** The numbers by which the back end knows the types, groups and levels of a KYC. */
export const KycStatus = { DRAF_KYC: 0, WAITING_APPROVAL_KYC: 1, APPROVED: 2, APPROVED_BLD_CIB: 3 } as const

export const KycType = { TTR_TT: 0, TTBT3: 1, KDCK: 2 } as const

export const KycApprovalType = { TP_PP: 0, GD_PGD: 1, GDV: 2, GD_PGDK: 3 } as const

export const KycFileType = {
  OTHER_DOCUMENT: 0,
  BUSINESS_REGISTRATION: 1,
  CUSTOMER_HEADQUARTERS: 2,
  CSXSKD: 3,
  ITEMS_IN_STOCK: 4,
  PRODUCT_IMAGE_HEADQUARTERS: 5,
  VAT_BILL: 6,
  INDOOR_HEADQUARTERS: 7,
  NOTY_FILE_APPROVAL: 8,
  RM_SIGN: 9,
  KYC_FILE: 10,
} as const

/** Of domestic payments and of trade finance. */
export const FrequencyType = { SOMETIME: 0, USUALLY: 1 } as const

export const PaymentSourceType = { OWN: 0, LOAN: 1, OWN_AND_LOAN: 2 } as const

/** Goes back to the server as it came. */
export type FileId = string | number

/** A document that the back end has stored. */
export type KycFileEntry = {
  /** Where it lies on the device; empty for what the server has made. */
  path: string
  fileName: string
  fileType: string
  kycFileType: number
  isPdf: boolean
  fileId: FileId
}

export type KycApprover = {
  approverType: number
  name: string
  /** Empty while the level has no approver. */
  email: string
  signingSequence?: number
  displayValue?: string
}

/** A declaration as the wizard fills it in; the back end gets it whole. Days are texts "YYYY-MM-DDTHH:mm". */
export type KycRecord = {
  /** -1 until one is chosen. */
  kycType: number
  status: number
  kycGeneral: {
    customerCode: string
    customerName: string
    customerAddress: string
    businessAddress: string
    businessCode: string
    ownerInfo: string
    /** The same as `startDate`. */
    activeDate: string
    /** In whole years. */
    operateTime: number
    startDate: string
    customerType: number
    registerDate: string
    isCheckedBusiness?: boolean
  }
  kycProduct: { productFocus: string; isPrivateBusiness: boolean; isStock: boolean }
  /** Billions of dong, and a head count; -1 until it is entered. */
  kycEnterpriseSize: {
    charterCapital: number
    revenueT2: number
    revenueT1: number
    revenueT: number
    quantityEmployee: number
  }
  kycLogisticInfo: { descriptionLogisticMoney: string; descriptionLogisticProduct: string }
  kycService: {
    domesticPayment: boolean
    internationalPayment: boolean
    domesticPaymentFrequencyType: number
    sponsor: boolean
    sponsorFrequencyType: number
    paymentSource: number
  }
  fileBusinessRegistration: KycFileEntry[]
  fileHeadquarters: KycFileEntry[]
  fileFaceToFace: KycFileEntry[]
  fileRealLocation: KycFileEntry[]
  fileInvoice: KycFileEntry[]
  fileInsideLocation: KycFileEntry[]
  fileOther: KycFileEntry[]
  kycFiles: FileId[]
  ttPp: KycApprover
  gdPgdCn: KycApprover
  gdv: KycApprover
  gdPgdKh: KycApprover
  kycApprovals: KycApprover[]
  /** Whether something that the generated KYC file tells has changed since. */
  isChanged: boolean
  isShowError: boolean
  /** Whether the first two levels have anybody to choose. */
  mustCheckTtPp?: boolean
  mustCheckGdPgdCn?: boolean
  /** The PDF that the server has made of the declaration. */
  fileKycGen?: KycFileEntry
  kycFileDTOList?: { fileId: FileId; type: number }[]
  isCompleted?: boolean
  /** The stored picture of the RM's signature. */
  fileSignImage?: string
}

/** Changes the declaration as it is by then: uploads answer when they like. */
export type ChangeKyc = (update: (record: KycRecord) => KycRecord) => void

const asHistoryRow = asRecord({
  kycType: asText,
  approvalLevel: asText,
  createdAt: maybeMoment,
  expirationDate: maybeMoment,
  status: asText,
})

export type KycHistoryRow = ReturnType<typeof asHistoryRow>

export const asKycHistory = asRecord({
  customerInfo: maybe(asRecord({ fullName: asText })),
  kycResponseDTOs: asList(asHistoryRow),
})

export type KycHistory = ReturnType<typeof asKycHistory>

/** Days are texts "DD/MM/YYYY". */
export const asKycCustomerInfo = asRecord({
  systemInfo: maybe(asRecord({ code: maybeText, accountType: maybeText })),
  customerInfo: maybe(
    asRecord({
      fullName: maybeText,
      address: maybeText,
      registrationNumber: maybeText,
      /** When the enterprise began to operate. */
      dateOfBirth: maybeText,
      /** When it became a customer. */
      openCodeDate: maybeText,
    }),
  ),
  businessInfo: maybe(asRecord({ address: maybeText })),
  representativeInfo: maybe(asRecord({ legalRepresentative: asList(asRecord({ name: maybeText })) })),
})

export type KycCustomerInfo = ReturnType<typeof asKycCustomerInfo>

export const asApproverCandidate = asRecord({
  userName: asText,
  branchCode: asText,
  email: asText,
  crmLevel: asList(asRecord({ titleGroupCode: asText })),
})

export type KycApproverCandidate = ReturnType<typeof asApproverCandidate>
