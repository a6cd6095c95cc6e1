import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing, asPage, asPageOrNone, ifList, maybe, maybeNumber } from '#/api/readers'
import { withId } from '#/api/withId'
import {
  type AllocationQuery,
  type ApproachResultQuery,
  type ApproachResultUpdate,
  asAllocationRow,
  asApproachResult,
  asCampaign,
  asCampaignCustomer,
  asItemHeader,
  type CampaignCustomerQuery,
  type CampaignId,
} from './campaignTypes'

const { MS_SALE, MS_CUSTOMER_ORG, MS_CATEGORY } = ApiEndpoints

type Paging = { page: number; size: number }
type Rating = { channel: 'APP'; rating: number; reason: string; suggestion: string; rsId: string }

/** Whether anything can be asked about a campaign of this id, which may come from a push message. */
export const isCampaignId = (id: CampaignId) => withId(MS_SALE.DETALL_CAMPAIGN, id) !== undefined

/** The totals are the one list inside a list; any other answer has none. */
const asTotals = (answer: unknown) =>
  Array.isArray(answer) && answer.length === 1 && Array.isArray(answer[0])
    ? asList(maybeNumber)(answer[0])
    : undefined

export const campaignApi = {
  getListCampaign: (query: Permission & Paging) =>
    apiClient.get(MS_SALE.CAMPAIGN, query).then(asPage(asCampaign)),

  getDetallCampaign: (id: CampaignId) =>
    apiClient.get(withId(MS_SALE.DETALL_CAMPAIGN, id)).then(maybe(asCampaign)),

  /** The branches that the user manages; an RM has none. */
  getCheckRM: (query: Permission) => apiClient.get(MS_CATEGORY.CHECK_RM, query).then(ifList),

  /** The indicators that the campaign sets targets for. */
  getDetaHeard: (id: CampaignId) =>
    apiClient.get(withId(MS_SALE.DETALL_CAMPAIGN_HEARD, id)).then(asList(asItemHeader)),

  getDataTabtow: (body: AllocationQuery, params: Paging) =>
    apiClient
      .post(MS_SALE.DETALL_CAMPAIGN_DATA, body, { params, timeout: 20_000 })
      .then(asPage(asAllocationRow)),

  getDataSum: (body: AllocationQuery) => apiClient.post(MS_SALE.DETALL_CAMPAIGN_SUM, body).then(asTotals),

  getDataKHtow: (body: CampaignCustomerQuery, id: CampaignId) =>
    apiClient
      .post(withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/customer-assignment'), body)
      .then(asPageOrNone(asCampaignCustomer)),

  getDataKQTC: (body: ApproachResultQuery, id: CampaignId) =>
    apiClient
      .post(withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/approaching-result'), body)
      .then(asPageOrNone(asApproachResult)),

  putUpdateCampaign: (body: ApproachResultUpdate, id: CampaignId) =>
    apiClient
      .put(withId(MS_CUSTOMER_ORG.DETALL_CAMPAIGN_KH, id, '/update-customer-assignment'), body)
      .then(asNothing),

  /** The answer to the satisfaction survey; `rsId` names the function that it rates. */
  postEvaluate: (rating: Rating) => apiClient.post(MS_CATEGORY.EALUATE, rating).then(asNothing),
}
