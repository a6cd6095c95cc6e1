import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asListIfReadable, asNothing, asPage, asPageOrNone, maybe, maybeNumber } from '#/api/readers'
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

/** Returns false if the ID is empty, which can happen in push messages. */
export const isCampaignId = (id: CampaignId) => withId(MS_SALE.DETALL_CAMPAIGN, id) !== undefined

/**
 * Reads the totals, which the server sends as a list within a list: `[[1, 2]]`. Returns undefined for any
 * other response.
 */
const asTotals = (response: unknown) =>
  Array.isArray(response) && response.length === 1 && Array.isArray(response[0])
    ? asList(maybeNumber)(response[0])
    : undefined

export const campaignApi = {
  getListCampaign: (query: Permission & Paging) =>
    apiClient.get(MS_SALE.CAMPAIGN, query).then(asPage(asCampaign)),

  getDetallCampaign: (id: CampaignId) =>
    apiClient.get(withId(MS_SALE.DETALL_CAMPAIGN, id)).then(maybe(asCampaign)),

  /** Loads the branches that the user manages. The list is empty for an RM. */
  getCheckRM: (query: Permission) => apiClient.get(MS_CATEGORY.CHECK_RM, query).then(asListIfReadable),

  /** Loads the names of the campaign's targets and their units of measurement. */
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

  /** Sends the user's answer to the satisfaction survey. `rsId` identifies the rated feature of the app. */
  postEvaluate: (rating: Rating) => apiClient.post(MS_CATEGORY.EALUATE, rating).then(asNothing),
}
