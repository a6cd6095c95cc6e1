/*
 * Groups the server calls for searching, checking, creating and changing opportunities and for
 * loading their products. Calls that read data pass the answer through readers from
 * `opportunityTypes`, while calls that change something reduce it to a boolean. That boolean tells
 * only whether there was an answer, so callers must check it: a false result doesn't reject the
 * promise.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asPage, orEmpty } from '#/api/readers'
import { withId } from '#/api/withId'
import {
  asCustomerInfo,
  asOpportunityRow,
  asProduct,
  asProductRule,
  type Opportunity,
  type SalesOpportunityCheckBody,
  type SalesOpportunityCreateBody,
  type SalesOpportunitySearchBody,
  type SalesOpportunityUpdateBody,
} from './opportunityTypes'

const { MS_CATEGORY, MS_CUSTOMER, MS_SALE } = ApiEndpoints

export const saleOpportunityApi = {
  getViewMode: (query: { level: 1 }) => apiClient.get(MS_CUSTOMER.VIEV_MODE, query).then(asList(asProduct)),

  /** Loads the child products of the parent product `lvl1`, or all child products if `lvl1` is empty. */
  getViewModeV2: (query: { lvl1: string; blockCode: string | string[] }) =>
    apiClient.get(MS_SALE.SALEKIT_OPPORTUNITY, query).then(asList(asProduct)),

  // `code` is the RM's level and may be missing. The result is a page, so callers find the rows in
  // `content`.
  getViewModeV3: (query: {
    code?: string
    customerDivision: string
    search: string
    page: number
    size: number
  }) => apiClient.get(MS_CATEGORY.OPP_PRODUCT_RULE, query).then(asPage(asProductRule)),

  postOpportunitySearch: (body: SalesOpportunitySearchBody) =>
    apiClient.post(MS_SALE.SALEKIT_OPPORTUNITY_V2, body).then(asPage(asOpportunityRow)),

  // Looks up a customer or lead and changes nothing, although it is a POST.
  postCheckSearch: (body: SalesOpportunityCheckBody) =>
    apiClient.post(MS_SALE.CHECK_CREAT_OPPORTUNITY, body).then(orEmpty(asCustomerInfo)),

  /** Returns false if the server sends an empty response, which means that no opportunity was created. */
  postCreatOpportunity: (body: SalesOpportunityCreateBody) =>
    apiClient.post(MS_SALE.CREAT_OPPORTUNITY, body).then(Boolean),

  // The type allows only `true` for `status`, so this call can't be used to undo a takeover.
  postEditReceive: (body: { code: Opportunity['code']; status: true }) =>
    apiClient.post(MS_SALE.EDIT_OPPORTUNITY, body).then(Boolean),

  // The body has no field for the opportunity's code, so `withId` combines it with the endpoint.
  putUpdateOpportunity: (body: SalesOpportunityUpdateBody, code: string) =>
    apiClient.put(withId(MS_SALE.UPDATE_OPPORTUNITY, code), body).then(Boolean),
}
