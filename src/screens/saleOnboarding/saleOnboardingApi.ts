/*
 * Sends the requests for listing, reading, checking and updating sales. Each answer passes through
 * a reader, so callers get a typed value instead of the raw response.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asNothing, asPage } from '#/api/readers'
import {
  asNullSuccess,
  asSaleOnboardingDetail,
  asSaleOnboardingRecord,
  type RecordId,
  type SaleOnboardingSearchBody,
  type SaleUpdateBody,
} from './saleTypes'

const { MS_SALE } = ApiEndpoints

export const saleOnboardingApi = {
  // The page is appended with "&", so the endpoint text must already contain a query string.
  fetchSaleList: ({ page }: { page: number }, body: SaleOnboardingSearchBody) =>
    apiClient
      .post(`${MS_SALE.SEARCH_SALE_ONBOARDING}&page=${page}`, body, { timeout: 30_000 })
      .then(asPage(asSaleOnboardingRecord)),

  fetchSaleDetail: (saleCode: string) =>
    apiClient
      .get(MS_SALE.SALE_DETAIL_BY_CODE, { saleCode }, { timeout: 10_000 })
      .then(asSaleOnboardingDetail),

  checkRuleUpdate: (query: { id: RecordId; rsId: string; scope: 'UPDATE'; division: string }) =>
    apiClient.get(MS_SALE.SALE_CHECK_RULE_UPDATE, query, { timeout: 20_000 }).then(asNothing),

  // Resolves with true only for a null answer. Any other answer gives false without rejecting, so
  // callers must check the result.
  updateSale: (body: SaleUpdateBody) =>
    apiClient.post(MS_SALE.UPDATE_SALE_ONBOARDING, body, { timeout: 10_000 }).then(asNullSuccess),
}
