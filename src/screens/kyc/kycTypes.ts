type Text = string | null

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

/** A document that the back end has stored. */
export type KycFileEntry = {
  /** Where it lies on the device; empty for what the server has made. */
  path: string
  fileName: string
  fileType: string
  kycFileType: number
  isPdf: boolean
  fileId: string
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
  kycFiles: string[]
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
  kycFileDTOList?: { fileId: string; type: number }[]
  isCompleted?: boolean
  /** The stored picture of the RM's signature. */
  fileSignImage?: string
}

/** Changes the declaration as it is by then: uploads answer when they like. */
export type ChangeKyc = (update: (record: KycRecord) => KycRecord) => void

export type KycHistory = {
  customerInfo?: { fullName?: Text } | null
  kycResponseDTOs?: KycHistoryRow[] | null
}

export type KycHistoryRow = {
  kycType?: number | Text
  approvalLevel?: Text
  /** In milliseconds, as the next. */
  createdAt?: number | null
  expirationDate?: number | null
  status?: number | Text
}

/** Days are texts "DD/MM/YYYY". */
export type KycCustomerInfo = {
  systemInfo?: { code?: Text; accountType?: Text } | null
  customerInfo?: {
    fullName?: Text
    address?: Text
    registrationNumber?: Text
    /** When the enterprise began to operate. */
    dateOfBirth?: Text
    /** When it became a customer. */
    openCodeDate?: Text
  } | null
  businessInfo?: { address?: Text } | null
  representativeInfo?: { legalRepresentative?: { name?: Text }[] | null } | null
}

export type KycApproverCandidate = {
  userName?: Text
  branchCode?: Text
  email?: Text
  crmLevel?: { titleGroupCode?: Text }[] | null
}
