import { dayjs } from '#/utils/dates'
import { getDefaultValue } from '#/utils/empty'
import { parseTypedDay } from '#/utils/typedDay'
import { getLevelsForType } from './approvalLevels'
import {
  FrequencyType,
  KycApprovalType,
  type KycCustomerInfo,
  KycFileType,
  type KycRecord,
  KycStatus,
  PaymentSourceType,
} from './kycTypes'

/** Creates a new KYC record, filled with the customer's data. */
export function initKycData(customer: KycCustomerInfo): KycRecord {
  const { systemInfo, customerInfo, businessInfo, representativeInfo } = customer
  const openDay = parseTypedDay(customerInfo?.openCodeDate ?? '')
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
      ...getOperatingFields(parseTypedDay(customerInfo?.dateOfBirth ?? '')),
      customerType: 0,
      registerDate: openDay ? dayjs(openDay).format(DATE_FORMAT) : '',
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

const DATE_FORMAT = 'YYYY-MM-DDTHH:mm'

/** Returns the three fields that depend on the day when the company started to operate. */
export function getOperatingFields(day: Date | undefined) {
  if (!day) return { startDate: '', activeDate: '', operateTime: 0 }
  const startDate = dayjs(day).startOf('day').format(DATE_FORMAT)
  return { startDate, activeDate: startDate, operateTime: yearsSince(day) }
}

/** Returns the number of years since a date. The day of the month is ignored. */
function yearsSince(day: Date) {
  const now = new Date()
  const months = now.getMonth() - day.getMonth() + 12 * (now.getFullYear() - day.getFullYear())
  return Math.floor(months / 12)
}

/** Marks the generated KYC file as outdated. Call this after a change to the KYC form or its documents. */
export const markKycFileOutdated = (record: KycRecord): KycRecord =>
  record.fileKycGen ? { ...record, isChanged: true } : record

export function removeKycFile({ fileKycGen: _, ...record }: KycRecord): KycRecord {
  return { ...record, isChanged: false }
}

/** Returns the uploaded documents in the order in which they are sent to the server. */
const listDocuments = (record: KycRecord) => [
  ...record.fileBusinessRegistration,
  ...record.fileFaceToFace,
  ...record.fileRealLocation,
  ...record.fileInsideLocation,
  ...record.fileHeadquarters,
  ...record.fileOther,
  ...record.fileInvoice,
]

const listSignature = ({ fileSignImage }: KycRecord) =>
  fileSignImage ? [{ fileId: fileSignImage, kycFileType: KycFileType.RM_SIGN }] : []

const listFileTypes = (record: KycRecord) =>
  [...listDocuments(record), ...listSignature(record)].map(({ fileId, kycFileType }) => ({
    fileId,
    type: kycFileType,
  }))

/** Returns the record to send when the user generates the KYC file. */
export function prepareForKycFile(record: KycRecord): KycRecord {
  const kycFileDTOList = listFileTypes(record)
  return { ...record, kycFileDTOList, kycFiles: kycFileDTOList.map(({ fileId }) => fileId) }
}

/** Returns the record to send when the user finishes the wizard. */
export function prepareForApproval(record: KycRecord): KycRecord {
  const { fileKycGen, kycFileDTOList } = record
  const files = [...listDocuments(record), ...(fileKycGen ? [fileKycGen] : []), ...listSignature(record)]
  return {
    ...record,
    status: KycStatus.WAITING_APPROVAL_KYC,
    isCompleted: true,
    kycApprovals: getLevelsForType(record.kycType)
      .map(({ field }) => record[field])
      .filter(({ email }) => email),
    kycFiles: files.map(({ fileId }) => fileId),
    // List the documents again, because some may have been added or deleted since the KYC file was generated.
    kycFileDTOList: kycFileDTOList && listFileTypes(record),
  }
}
