import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CUSTOMER_ORG } = ApiEndpoints

type Permission = { rsId: string; scope: 'VIEW' }

/** A list whose first element is the count. */
type Count = { content?: number[] | null }

/** Requests for help with a customer's way into the online channel. */
export const onboardSupportApi = {
  getTotalRequestSupport: (query: Permission) =>
    apiClient.get<Count>(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT, query),

  /** Those that wait for the manager's approval. */
  getTotalRequestSupportMange: (query: Permission) =>
    apiClient.get<Count>(MS_CUSTOMER_ORG.COUNT_REQUEST_SUPPORT_MANAGE, query),
}
