import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing, asRecord, asText, asTextOrNumber, maybe, orEmpty } from '#/api/readers'
import { withId } from '#/api/withId'
import { asApproverCandidate, asKycCustomerInfo, asKycHistory, type FileId, type KycRecord } from './kycTypes'

const { MS_CUSTOMER_ORG, MS_KYC } = ApiEndpoints

export const kycApi = {
  uploadFileToServer: (form: FormData) =>
    apiClient
      .post(MS_KYC.UPLOAD_FILE_KYC, form, { timeout: 30_000 })
      .then(orEmpty(asRecord({ fileId: asTextOrNumber }))),

  getKycHistory: (customerCode: string) =>
    apiClient.get(MS_KYC.GET_KYC_HISTORY, { customerCode }).then(maybe(asKycHistory)),

  getCustomerInfoByCode: (code: string) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.GET_CUSTOMER_BY_CODE, code)).then(maybe(asKycCustomerInfo)),

  /** Returns whether the KYC was created. If not, the response is empty. */
  requestCreateKyc: (record: KycRecord) => apiClient.post(MS_KYC.CREATE_KYC, record).then(Boolean),

  /** Loads the people who may approve the customer's KYC. */
  getSMES: (customerCode: string, accountType: string) =>
    apiClient.get(MS_KYC.GET_SMES, { customerCode, accountType }).then(asList(asApproverCandidate)),

  /** Generates the KYC file, a PDF, from a KYC record. */
  requestGenFile: (record: KycRecord) =>
    apiClient.post(MS_KYC.GEN_FILE, record).then(orEmpty(asRecord({ id: asTextOrNumber, fileName: asText }))),

  getFile: (fileId: FileId) => apiClient.get(withId(MS_KYC.DOWNLOAD_FILE, fileId)),

  deleteFile: (fileId: FileId) => apiClient.get(withId(MS_KYC.DELETE_FILE, fileId)).then(asNothing),
}
