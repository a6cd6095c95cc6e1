import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { UserBranch } from '#/screens/coaching/coachingApi'
import type { Permission } from '#/session/usePermission'
import type { CardRegistrationQuery } from '#/utils/pubSub'
import type {
  CardAccountRow,
  CardCustomerInfo,
  CardIdentificationRequest,
  CardRegistrationRow,
  CardRequestFields,
} from './upgradeCardTypes'

const { MS_CATEGORY, MS_SALE } = ApiEndpoints

type Decision = Permission & {
  approved: boolean
  code: string
  /** Why it was rejected */
  note: string
}

export const upgradeCardApi = {
  fetchCustomerInfo: (query: Permission & { taxCode: string; customerCode: string }) =>
    apiClient.get<CardCustomerInfo>(MS_SALE.CUSTOMER_VISA_INFO, query),

  getDetailIdentificationInfo: (query: Permission & { code: string }) =>
    apiClient.get<CardIdentificationRequest>(MS_SALE.DETAIL_IDENTIFICATION, query),

  /** The accounts that a card of the customer can be attached to. */
  fetchCustomerAccount: (body: Permission & { customerId: string }) =>
    apiClient.post<{ data?: { accountInfos?: { accountNumber?: string | null }[] | null }[] | null }>(
      MS_SALE.GET_CUSTOMER_ACCOUNT,
      body,
    ),

  getListIdentification: (body: CardRegistrationQuery) =>
    apiClient.post<{ content?: CardRegistrationRow[] | null }>(MS_SALE.GET_IDENTIFICATION, body),

  createIdentification: (body: CardRequestFields) =>
    apiClient.post<{ info?: { id: string | number; code: string } | null } | null>(
      MS_SALE.CREATE_IDENTIFICATION,
      body,
    ),

  editIdentification: (body: CardIdentificationRequest) =>
    apiClient.post<{ accounts?: CardAccountRow[] | null } | null>(MS_SALE.EDIT_IDENTIFICATION, body),

  approveIdentification: (body: Decision) =>
    apiClient.post<{ message?: string | null } | null>(MS_SALE.APPROVE_IDENTIFICATION, body),

  sendApproveIdentification: (code: string, rsId: string, scope: 'VIEW') =>
    apiClient.put(MS_SALE.SEND_APPROVE_IDENTIFICATION, undefined, { params: { code, rsId, scope } }),

  deleteIdentification: (id: string | number) => apiClient.delete(MS_SALE.DELETE_IDENTIFICATION, { id }),

  /** The cards with a serial, as the card system knows them. */
  checkSerialCard: (query: { serialId: string }) =>
    apiClient.get<{ identifiStatus?: string | null }[] | null>(MS_SALE.GET_ISS_CREDIT_CARD, query),

  /** Gives the identifier of the stored file. */
  uploadFile: (form: FormData) =>
    apiClient.post<string | number | null>(MS_SALE.UPLOAD_IMAGE_VISA, form, { timeout: 30_000 }),

  deleteFile: (ecmDocId: string) =>
    apiClient.put(MS_SALE.DELETE_IMAGE_VISA, undefined, { params: { ecmDocId } }),

  getFile: (docId: string) =>
    apiClient.get<{ fileBase64?: string | null } | null>(MS_SALE.GET_IMAGE_VISA, { docId }),

  /** The branches that the user manages under a permission: none for an RM. */
  getBranchByUser: (query: Permission) => apiClient.get<UserBranch[] | null>(MS_CATEGORY.CHECK_RM, query),
}
