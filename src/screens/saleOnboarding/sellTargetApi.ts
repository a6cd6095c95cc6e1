import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type {
  RecordId,
  RecordPage,
  SellTargetDetail,
  SellTargetRecord,
  TargetSearchBody,
  TargetUpdateRequest,
} from './saleTypes'

const { MS_SALE } = ApiEndpoints

type Permission = { rsId: string; scope: 'VIEW' | 'UPDATE' }

/** What changes something, and the check before it, is done when the call succeeds, whatever its answer. */
export const sellTargetApi = {
  fetchSellTarget: (body: TargetSearchBody, page: number) =>
    apiClient.post<RecordPage<SellTargetRecord>>(MS_SALE.TARGET_ONBOARDING_SEARCH, body, {
      params: { page, size: 10 },
    }),

  fetchTargetDetail: (targetCode: string) =>
    apiClient.get<SellTargetDetail>(MS_SALE.TARGET_ONBOARDING_DETAIL, { targetCode }),

  checkUpdateTarget: (query: Permission & { division: string; id: RecordId; isUpdate: boolean }) =>
    apiClient.get<unknown>(MS_SALE.TARGET_CHECK_RULE_UPDATE, query),

  updateTargetOnboarding: (body: TargetUpdateRequest & Permission & { division: string }) =>
    apiClient.post<unknown>(MS_SALE.TARGET_ONBOARDING_UPDATE, body),

  convertTargetOnboarding: (id: RecordId, rsId: string, scope: 'UPDATE') =>
    apiClient.get<unknown>(MS_SALE.TARGET_ONBOARDING_CONVERT, { id, rsId, scope }),
}
