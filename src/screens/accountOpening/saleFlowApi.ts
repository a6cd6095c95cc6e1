import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

/** An account-opening request; the service writes its fields in capitals. */
export type OpeningRequest = { REQUEST?: string; RM_CODE?: string; PCS_STATUS?: string }

type OpeningQuery = { rmCode: string; branchCodeCap1?: string; scope: string; rsId: string }

export const saleFlowApi = {
  CheckchooseAccount: (query: OpeningQuery) =>
    apiClient.post<OpeningRequest[]>(ApiEndpoints.MS_SALE.CHECK_CHOOSE_ACCOUNT, query, { timeout: 45_000 }),
}
