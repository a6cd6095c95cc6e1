/*
 * Sends the requests for opportunities and for the data their forms need, such as branches, RMs,
 * customers and products. Readers check or convert each answer before it reaches the caller. The
 * calls that change an opportunity resolve with a boolean, which is true only if the server
 * answered null.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asPage, asText, maybe } from '#/api/readers'
import { withId } from '#/api/withId'
import {
  asNullSuccess,
  asOpportunityCustomer,
  asOpportunityDetail,
  asOpportunityRow,
  asProducts,
  asRuleBranch,
  asRuleRm,
  type BranchLookupBody,
  type OpportunityAddBody,
  type OpportunitySearchBody,
  type OpportunityUpdateBody,
  type ProductQuery,
  type RecordId,
  type RmLookupBody,
} from './saleTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG, MS_RM_PROFILE, MS_SALE } = ApiEndpoints

/**
 * Timeouts in milliseconds, shared by the calls below. The search sets its own limit of 30
 * seconds.
 */
const short = { timeout: 10_000 }
const long = { timeout: 20_000 }

export const saleOpportunityApi = {
  fetchOpportunities: ({ page }: { page: number }, body: OpportunitySearchBody) =>
    apiClient
      .post(`${MS_SALE.SEARCH_OPPORTUNITIES}&page=${page}`, body, { timeout: 30_000 })
      .then(asPage(asOpportunityRow)),

  fetchBranchesByUser: (body: BranchLookupBody) =>
    apiClient.post(MS_CATEGORY.GET_BRANCHES_BY_USER, body, long).then(asList(asRuleBranch)),

  // The branch and level codes in the body come from the first SME rule, through
  // `parseBodyForListRmApi`.
  fetchRmsByUser: (body: RmLookupBody) =>
    apiClient.post(MS_RM_PROFILE.FIND_RM_BY_LEVEL_CODE, body, long).then(asList(asRuleRm)),

  fetchCustomerSegment: (customerCode: string) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.GET_SEGMENT, customerCode), undefined, short).then(asText),

  // `asProducts` returns only the `content` list, without any page total, so a caller can judge
  // the last page only by the number of rows.
  fetchProducts: (query: ProductQuery) =>
    apiClient.get(MS_CATEGORY.OPP_PRODUCT_RULE, query, short).then(asProducts),

  customerDetail: (customerCode: string) =>
    apiClient
      .get(withId(MS_CUSTOMER_ORG.OPP_CUSTOMER_DETAIL, customerCode), undefined, long)
      .then(maybe(asOpportunityCustomer)),

  // Adding and updating share one endpoint, and the HTTP method tells them apart: POST here, PUT
  // in `updateOppotunity`.
  addNewOpportunity: (body: OpportunityAddBody) =>
    apiClient.post(MS_SALE.ADD_OR_UPDATE_OPPOTUNITY, body, short).then(asNullSuccess),

  fetchDataDetail: (query: { opportunityCode: string }) =>
    apiClient.get(MS_SALE.OPPORTUNITY_DETAIL_BY_CODE, query, short).then(asOpportunityDetail),

  /** The request body `{ timeout: 10_000 }` has no meaning, but the server may require a body. */
  fetchDataProductsById: (opportunityId: RecordId, page: number, size: number) =>
    apiClient
      .post(
        MS_SALE.PRODUCTS_BY_OPPORTUNITY,
        { timeout: 10_000 },
        { ...short, params: { opportunityId, page, size } },
      )
      .then(asProducts),

  convertOppotunity: (query: { opportunityId: RecordId; rsId: string; scope: 'UPDATE' }) =>
    apiClient.get(MS_SALE.OPPORTUNITY_CONVERT_TO_TARGET, query, long).then(asNullSuccess),

  // Unlike the check in `saleOnboardingApi`, this one resolves with a boolean, so false has to be
  // handled as well as a rejection.
  checkRuleUpdate: (query: {
    rsId: string
    scope: 'VIEW'
    divisionCode: string
    opportunityId: RecordId
    isUpdate: true
  }) => apiClient.get(MS_SALE.OPPORTUNITY_CHECK_RULE_UPDATE, query, long).then(asNullSuccess),

  // `productDTOList` has the same type as the result of `productChanges`, where `selected` tells
  // additions from removals.
  updateOppotunity: (body: OpportunityUpdateBody) =>
    apiClient.put(MS_SALE.ADD_OR_UPDATE_OPPOTUNITY, body, short).then(asNullSuccess),
}
