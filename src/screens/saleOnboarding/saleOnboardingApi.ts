import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { rewrapped } from './rewrapped'
import type {
  RecordId,
  RecordPage,
  SaleOnboardingDetailRecord,
  SaleOnboardingRecord,
  SaleOnboardingSearchBody,
  SaleUpdateBody,
} from './saleTypes'

const { MS_SALE } = ApiEndpoints

export const saleOnboardingApi = {
  fetchSaleList: ({ page }: { page: number }, body: SaleOnboardingSearchBody) =>
    rewrapped(
      apiClient.post<RecordPage<SaleOnboardingRecord>>(
        `${MS_SALE.SEARCH_SALE_ONBOARDING}&page=${page}`,
        body,
        { timeout: 30_000 },
      ),
    ),

  fetchSaleDetail: (saleCode: string) =>
    apiClient.get<SaleOnboardingDetailRecord>(MS_SALE.SALE_DETAIL_BY_CODE, { saleCode }, { timeout: 10_000 }),

  checkRuleUpdate: (query: { id: RecordId; rsId: string; scope: 'UPDATE'; division: string }) =>
    rewrapped(apiClient.get<unknown>(MS_SALE.SALE_CHECK_RULE_UPDATE, query, { timeout: 20_000 })),

  /** Done when the answer is null. */
  updateSale: (body: SaleUpdateBody) =>
    rewrapped(apiClient.post<unknown>(MS_SALE.UPDATE_SALE_ONBOARDING, body, { timeout: 10_000 })),
}
