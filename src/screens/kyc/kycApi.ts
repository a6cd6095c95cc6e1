import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing, asRecord, asSent, asText, maybe, orEmpty } from '#/api/readers'
import { withId } from '#/api/withId'
import { asApproverCandidate, asKycCustomerInfo, asKycHistory, type FileId, type KycRecord } from './kycTypes'

const { MS_CUSTOMER_ORG, MS_KYC } = ApiEndpoints

export const kycApi = {
  uploadFileToServer: (form: FormData) =>
    apiClient
      .post(MS_KYC.UPLOAD_FILE_KYC, form, { timeout: 30_000 })
      .then(orEmpty(asRecord({ fileId: asSent }))),

  getKycHistory: (customerCode: string) =>
    apiClient.get(MS_KYC.GET_KYC_HISTORY, { customerCode }).then(maybe(asKycHistory)),

  getCustomerInfoByCode: (code: string) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.GET_CUSTOMER_BY_CODE, code)).then(maybe(asKycCustomerInfo)),

  /** Whether the KYC is created: any answer but an empty one says so. */
  requestCreateKyc: (record: KycRecord) => apiClient.post(MS_KYC.CREATE_KYC, record).then(Boolean),

  /** Who may approve a KYC of the customer. */
  getSMES: (customerCode: string, accountType: string) =>
    apiClient.get(MS_KYC.GET_SMES, { customerCode, accountType }).then(asList(asApproverCandidate)),

  /** Has the declaration made into a PDF. */
  requestGenFile: (record: KycRecord) =>
    apiClient.post(MS_KYC.GEN_FILE, record).then(orEmpty(asRecord({ id: asSent, fileName: asText }))),

  getFile: (fileId: FileId) => apiClient.get(withId(MS_KYC.DOWNLOAD_FILE, fileId)),

  deleteFile: (fileId: FileId) => apiClient.get(withId(MS_KYC.DELETE_FILE, fileId)).then(asNothing),
}
