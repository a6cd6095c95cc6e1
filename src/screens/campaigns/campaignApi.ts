import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import type { Permission } from '#/session/usePermission'
import type {
  AllocationQuery,
  ApproachResultQuery,
  ApproachResultRow,
  ApproachResultUpdate,
  CampaignAllocationRow,
  CampaignCustomerQuery,
  CampaignCustomerRow,
  CampaignItemHeader,
  CampaignPage,
  CampaignRecord,
} from './campaignTypes'

const { MS_SALE, MS_CUSTOMER_ORG, MS_CATEGORY } = ApiEndpoints

type Paging = { page: number; size: number }
type Rating = { channel: 'APP'; rating: number; reason: string; suggestion: string; rsId: string }

export const campaignApi = {
  getListCampaign: (query: Permission & Paging) =>
    apiClient.get<CampaignPage<CampaignRecord>>(MS_SALE.CAMPAIGN, query),

  getDetallCampaign: (id: string) =>
    apiClient.get<CampaignRecord | null>(withId(MS_SALE.DETALL_CAMPAIGN, id)),

  /** The branches that the user manages; an RM has none. */
  getCheckRM: (query: Permission) => apiClient.get<unknown>(MS_CATEGORY.CHECK_RM, query),

  /** The indicators that the campaign sets targets for. */
  getDetaHeard: (id: string) =>
    apiClient.get<CampaignItemHeader[] | null>(withId(MS_SALE.DETALL_CAMPAIGN_HEARD, id)),

  getDataTabtow: (body: AllocationQuery, params: Paging) =>
    apiClient.post<CampaignPage<CampaignAllocationRow>>(MS_SALE.DETALL_CAMPAIGN_DATA, body, {
      params,
      timeout: 20_000,
    }),

  /** A list that holds the list of totals. */
  getDataSum: (body: AllocationQuery) =>
    apiClient.post<(number | null)[][] | null>(MS_SALE.DETALL_CAMPAIGN_SUM, body),

  getDataKHtow: (body: CampaignCustomerQuery, id: string) =>
    apiClient.post<CampaignPage<CampaignCustomerRow>>(
      withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/customer-assignment'),
      body,
    ),

  getDataKQTC: (body: ApproachResultQuery, id: string) =>
    apiClient.post<CampaignPage<ApproachResultRow>>(
      withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/approaching-result'),
      body,
    ),

  putUpdateCampaign: (body: ApproachResultUpdate, id: string) =>
    apiClient.put<unknown>(
      withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/update-customer-assignment'),
      body,
    ),

  /** The answer to the satisfaction survey; `rsId` names the function that it rates. */
  postEvaluate: (rating: Rating) => apiClient.post(MS_CATEGORY.EALUATE, rating),
}
