/*
 * Sends the requests for sales targets: search, detail, permission check, update and conversion.
 * No call sets a timeout of its own, so the defaults of `apiClient` apply.
 */
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asNothing, asPage } from '#/api/readers'
import {
  asSellTargetDetail,
  asSellTargetRecord,
  type RecordId,
  type TargetSearchBody,
  type TargetUpdateRequest,
} from './saleTypes'

const { MS_SALE } = ApiEndpoints

type Permission = { rsId: string; scope: 'VIEW' | 'UPDATE' }

export const sellTargetApi = {
  // The page goes in `params` instead of being appended to the URL, and the page size is fixed at
  // ten rows.
  fetchSellTarget: (body: TargetSearchBody, page: number) =>
    apiClient
      .post(MS_SALE.TARGET_ONBOARDING_SEARCH, body, { params: { page, size: 10 } })
      .then(asPage(asSellTargetRecord)),

  fetchTargetDetail: (targetCode: string) =>
    apiClient.get(MS_SALE.TARGET_ONBOARDING_DETAIL, { targetCode }).then(asSellTargetDetail),

  /** Fails if the user isn't allowed to change the sales target. */
  checkUpdateTarget: (query: Permission & { division: string; id: RecordId; isUpdate: boolean }) =>
    apiClient.get(MS_SALE.TARGET_CHECK_RULE_UPDATE, query).then(asNothing),

  // The answer goes through `asNothing`, not `asNullSuccess`, so this method doesn't turn a null
  // answer into true as `updateSale` does.
  updateTargetOnboarding: (body: TargetUpdateRequest & Permission & { division: string }) =>
    apiClient.post(MS_SALE.TARGET_ONBOARDING_UPDATE, body).then(asNothing),

  convertTargetOnboarding: (id: RecordId, rsId: string, scope: 'UPDATE') =>
    apiClient.get(MS_SALE.TARGET_ONBOARDING_CONVERT, { id, rsId, scope }).then(asNothing),
}
