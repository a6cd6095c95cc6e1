import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import type { KycApproverCandidate, KycCustomerInfo, KycHistory, KycRecord } from './kycTypes'

const { MS_CUSTOMER_ORG, MS_KYC } = ApiEndpoints

export const kycApi = {
  uploadFileToServer: (form: FormData) =>
    apiClient.post<{ fileId?: string | null } | null>(MS_KYC.UPLOAD_FILE_KYC, form, { timeout: 30_000 }),

  getKycHistory: (customerCode: string) =>
    apiClient.get<KycHistory | null>(MS_KYC.GET_KYC_HISTORY, { customerCode }),

  getCustomerInfoByCode: (code: string) =>
    apiClient.get<KycCustomerInfo | null>(withId(MS_CUSTOMER_ORG.GET_CUSTOMER_BY_CODE, code)),

  /** Answers with something once the KYC is created. */
  requestCreateKyc: (record: KycRecord) => apiClient.post<unknown>(MS_KYC.CREATE_KYC, record),

  /** Who may approve a KYC of the customer. */
  getSMES: (customerCode: string, accountType: string) =>
    apiClient.get<KycApproverCandidate[] | null>(MS_KYC.GET_SMES, { customerCode, accountType }),

  /** Has the declaration made into a PDF. */
  requestGenFile: (record: KycRecord) =>
    apiClient.post<{ id?: string | null; fileName?: string | null } | null>(MS_KYC.GEN_FILE, record),

  deleteFile: (fileId: string) => apiClient.get(MS_KYC.DELETE_FILE + encodeURIComponent(fileId)),
}
