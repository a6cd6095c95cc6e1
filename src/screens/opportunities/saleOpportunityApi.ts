import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import type {
  OpportunityProduct,
  ProductRule,
  SalesOpportunityCheckBody,
  SalesOpportunityCheckResult,
  SalesOpportunityCreateBody,
  SalesOpportunityRow,
  SalesOpportunitySearchBody,
  SalesOpportunityUpdateBody,
} from './opportunityTypes'

const { MS_CATEGORY, MS_CUSTOMER, MS_CUSTOMER_ORG, MS_SALE } = ApiEndpoints

/** The last three change something; an empty answer of theirs means that nothing has changed. */
export const saleOpportunityApi = {
  getNumberOnboard: (body: object) => apiClient.post(MS_CUSTOMER_ORG.LIST_NUMBER_ONBOARD, body),

  getListMicrolending: (body: object) => apiClient.post(MS_CUSTOMER_ORG.LIST_MICROLENDING, body),

  getViewMode: (query: { level: 1 }) => apiClient.get<OpportunityProduct[]>(MS_CUSTOMER.VIEV_MODE, query),

  /** The child products of a parent, or of all with an empty `lvl1`. */
  getViewModeV2: (query: { lvl1: string; blockCode: string | string[] }) =>
    apiClient.get<OpportunityProduct[]>(MS_SALE.SALEKIT_OPPORTUNITY, query),

  getViewModeV3: (query: {
    code?: string
    customerDivision: string
    search: string
    page: number
    size: number
  }) => apiClient.get<{ content?: ProductRule[] | null }>(MS_CATEGORY.OPP_PRODUCT_RULE, query),

  postOpportunitySearch: (body: SalesOpportunitySearchBody) =>
    apiClient.post<{ content?: SalesOpportunityRow[] | null; totalPages: number }>(
      MS_SALE.SALEKIT_OPPORTUNITY_V2,
      body,
    ),

  postCheckSearch: (body: SalesOpportunityCheckBody) =>
    apiClient.post<SalesOpportunityCheckResult | null>(MS_SALE.CHECK_CREAT_OPPORTUNITY, body),

  postCreatOpportunity: (body: SalesOpportunityCreateBody) =>
    apiClient.post<unknown>(MS_SALE.CREAT_OPPORTUNITY, body),

  postEditReceive: (body: { code: string; status: true }) =>
    apiClient.post<unknown>(MS_SALE.EDIT_OPPORTUNITY, body),

  putUpdateOpportunity: (body: SalesOpportunityUpdateBody, code: string) =>
    apiClient.put<unknown>(withId(MS_SALE.UPDATE_OPPORTUNITY, code), body),
}
