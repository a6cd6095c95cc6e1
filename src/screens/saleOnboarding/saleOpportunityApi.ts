import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

const { MS_CUSTOMER_ORG } = ApiEndpoints

export const saleOpportunityApi = {
  fetchCustomerSegment: (customerCode: string) =>
    apiClient.get<string | null>(
      `${MS_CUSTOMER_ORG.GET_SEGMENT}/${encodeURIComponent(customerCode)}`,
      undefined,
      { timeout: 10_000 },
    ),
}
