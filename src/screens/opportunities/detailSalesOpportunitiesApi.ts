import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { SalesOpportunityDetail } from './opportunityTypes'

export const detailSalesOpportunitiesApi = {
  getDetailSalesOpportunities: (query: { code: string; rsId: string; scope: 'VIEW' }) =>
    apiClient.get<SalesOpportunityDetail>(ApiEndpoints.MS_SALE.DETAIL_OPPORTUNITY, query),
}
