import { asList, asRecord, asText, maybe, maybeDateTime, maybeText } from '#/api/readers'

// The server identifies statuses, types, approval levels and file types by these numbers.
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

/** How often a company makes domestic payments or uses trade finance. */
export const FrequencyType = { SOMETIME: 0, USUALLY: 1 } as const

export const PaymentSourceType = { OWN: 0, LOAN: 1, OWN_AND_LOAN: 2 } as const

/** File ID from the server. Requests must send it back with the same type, string or number. */
export type FileId = string | number

/** A document that the user has uploaded, or the KYC file that the server generated. */
export type KycFileEntry = {
  /** Path of the file on this device. Empty if the server generated the file. */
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
  /** Empty if no approver is selected. */
  email: string
  signingSequence?: number
  displayValue?: string
}

/** The record that the wizard fills in and sends to the server. Dates have the format "YYYY-MM-DDTHH:mm". */
export type KycRecord = {
  /** -1 until a type is selected. */
  kycType: number
  status: number
  kycGeneral: {
    customerCode: string
    customerName: string
    customerAddress: string
    businessAddress: string
    businessCode: string
    ownerInfo: string
    /** Always the same as `startDate`. */
    activeDate: string
    /** Number of years that the company has operated. */
    operateTime: number
    startDate: string
    customerType: number
    registerDate: string
    isCheckedBusiness?: boolean
  }
  kycProduct: { productFocus: string; isPrivateBusiness: boolean; isStock: boolean }
  /** Amounts in billions of VND, and the number of employees. -1 means that the field is empty. */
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
  /** True if the generated KYC file is outdated. */
  isChanged: boolean
  isShowError: boolean
  /** True if there are approvers for the level `ttPp` (department heads). The user must then select one. */
  mustCheckTtPp?: boolean
  mustCheckGdPgdCn?: boolean
  /** The KYC file: a PDF that the server generates from this record. */
  fileKycGen?: KycFileEntry
  kycFileDTOList?: { fileId: FileId; type: number }[]
  isCompleted?: boolean
  /** File ID of the RM's signature image. */
  fileSignImage?: string
}

/** Updates the KYC record. Takes a function, so that a slow upload doesn't overwrite newer changes. */
export type ChangeKyc = (update: (record: KycRecord) => KycRecord) => void

const asHistoryRow = asRecord({
  kycType: asText,
  approvalLevel: asText,
  createdAt: maybeDateTime,
  expirationDate: maybeDateTime,
  status: asText,
})

export type KycHistoryRow = ReturnType<typeof asHistoryRow>

export const asKycHistory = asRecord({
  customerInfo: maybe(asRecord({ fullName: asText })),
  kycResponseDTOs: asList(asHistoryRow),
})

export type KycHistory = ReturnType<typeof asKycHistory>

/** Customer data for a new KYC record. Dates have the format "DD/MM/YYYY". */
export const asKycCustomerInfo = asRecord({
  systemInfo: maybe(asRecord({ code: maybeText, accountType: maybeText })),
  customerInfo: maybe(
    asRecord({
      fullName: maybeText,
      address: maybeText,
      registrationNumber: maybeText,
      /** Day when the company started to operate. */
      dateOfBirth: maybeText,
      /** Day when the company became a customer. */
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
