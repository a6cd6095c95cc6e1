import { dayjs } from '#/utils/dates'
import { getDefaultValue } from '#/utils/empty'
import { readDay } from '#/utils/typedDay'
import { levelsFor } from './approvalLevels'
import {
  FrequencyType,
  KycApprovalType,
  type KycCustomerInfo,
  KycFileType,
  type KycRecord,
  KycStatus,
  PaymentSourceType,
} from './kycTypes'

/** An empty declaration, but for what is known of the customer. */
export function initKycData(customer: KycCustomerInfo): KycRecord {
  const { systemInfo, customerInfo, businessInfo, representativeInfo } = customer
  const openDay = readDay(customerInfo?.openCodeDate ?? '')
  const approver = (approverType: number) => ({ approverType, name: '', email: '' })
  return {
    kycType: -1,
    status: KycStatus.DRAF_KYC,
    kycGeneral: {
      customerCode: getDefaultValue(systemInfo?.code),
      customerName: getDefaultValue(customerInfo?.fullName),
      customerAddress: getDefaultValue(customerInfo?.address),
      businessAddress: getDefaultValue(businessInfo?.address),
      businessCode: getDefaultValue(customerInfo?.registrationNumber),
      ownerInfo: getDefaultValue(representativeInfo?.legalRepresentative[0]?.name),
      ...operatingSince(readDay(customerInfo?.dateOfBirth ?? '')),
      customerType: 0,
      registerDate: openDay ? dayjs(openDay).format(DAY) : '',
    },
    kycProduct: { productFocus: '', isPrivateBusiness: true, isStock: true },
    kycEnterpriseSize: {
      charterCapital: -1,
      revenueT2: -1,
      revenueT1: -1,
      revenueT: -1,
      quantityEmployee: -1,
    },
    kycLogisticInfo: { descriptionLogisticMoney: '', descriptionLogisticProduct: '' },
    kycService: {
      domesticPayment: true,
      internationalPayment: true,
      domesticPaymentFrequencyType: FrequencyType.USUALLY,
      sponsor: true,
      sponsorFrequencyType: FrequencyType.USUALLY,
      paymentSource: PaymentSourceType.OWN,
    },
    fileBusinessRegistration: [],
    fileHeadquarters: [],
    fileFaceToFace: [],
    fileRealLocation: [],
    fileInvoice: [],
    fileInsideLocation: [],
    fileOther: [],
    kycFiles: [],
    ttPp: approver(KycApprovalType.TP_PP),
    gdPgdCn: approver(KycApprovalType.GD_PGD),
    gdv: approver(KycApprovalType.GDV),
    gdPgdKh: approver(KycApprovalType.GD_PGDK),
    kycApprovals: [],
    isChanged: false,
    isShowError: false,
  }
}

const DAY = 'YYYY-MM-DDTHH:mm'

/** What the declaration tells of the day on which the enterprise began to operate. */
export function operatingSince(day: Date | undefined) {
  if (!day) return { startDate: '', activeDate: '', operateTime: 0 }
  const startDate = dayjs(day).startOf('day').format(DAY)
  return { startDate, activeDate: startDate, operateTime: yearsSince(day) }
}

/** By months: the days within them do not count. */
function yearsSince(day: Date) {
  const now = new Date()
  const months = now.getMonth() - day.getMonth() + 12 * (now.getFullYear() - day.getFullYear())
  return Math.floor(months / 12)
}

/** After every change that makes the generated KYC file tell something else. */
export const outdateKycFile = (record: KycRecord): KycRecord =>
  record.fileKycGen ? { ...record, isChanged: true } : record

export function withoutKycFile({ fileKycGen: _, ...record }: KycRecord): KycRecord {
  return { ...record, isChanged: false }
}

/** All documents in the order in which the back end lists them. */
const documentsOf = (record: KycRecord) => [
  ...record.fileBusinessRegistration,
  ...record.fileFaceToFace,
  ...record.fileRealLocation,
  ...record.fileInsideLocation,
  ...record.fileHeadquarters,
  ...record.fileOther,
  ...record.fileInvoice,
]

const signatureOf = ({ fileSignImage }: KycRecord) =>
  fileSignImage ? [{ fileId: fileSignImage, kycFileType: KycFileType.RM_SIGN }] : []

const listKinds = (record: KycRecord) =>
  [...documentsOf(record), ...signatureOf(record)].map(({ fileId, kycFileType }) => ({
    fileId,
    type: kycFileType,
  }))

/** The declaration as its KYC file is made from it. */
export function readyForFile(record: KycRecord): KycRecord {
  const kycFileDTOList = listKinds(record)
  return { ...record, kycFileDTOList, kycFiles: kycFileDTOList.map(({ fileId }) => fileId) }
}

/** The declaration as it goes to its approvers. */
export function readyForApproval(record: KycRecord): KycRecord {
  const { fileKycGen, kycFileDTOList } = record
  const files = [...documentsOf(record), ...(fileKycGen ? [fileKycGen] : []), ...signatureOf(record)]
  return {
    ...record,
    status: KycStatus.WAITING_APPROVAL_KYC,
    isCompleted: true,
    kycApprovals: levelsFor(record.kycType)
      .map(({ field }) => record[field])
      .filter(({ email }) => email),
    kycFiles: files.map(({ fileId }) => fileId),
    // Documents may have come and gone since the KYC file was made.
    kycFileDTOList: kycFileDTOList && listKinds(record),
  }
}
