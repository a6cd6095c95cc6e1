/*
 * Fetches one opportunity and passes the answer through `asOpportunityDetail`, so that callers get
 * the typed record.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asOpportunityDetail } from './opportunityTypes'

export const detailSalesOpportunitiesApi = {
  getDetailSalesOpportunities: (query: { code: string; rsId: string; scope: 'VIEW' }) =>
    apiClient.get(ApiEndpoints.MS_SALE.DETAIL_OPPORTUNITY, query).then(asOpportunityDetail),
}
