import { apiClient } from '#/api/apiClient'
import { invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing, asPage, asText } from '#/api/readers'
import { withId } from '#/api/withId'
import {
  asIndustry,
  asLead,
  type LeadDetailChanges,
  type LeadDTO,
  type LeadRecord,
  type LeadSearchRequest,
} from './leadTypes'

const { MS_CUSTOMER_ORG, MS_SALE } = ApiEndpoints

/**
 * Gets the code of a new lead from the response. Never throws an error, because an error would look as if the
 * lead hadn't been created.
 */
const asNewCode = (response: unknown) => (typeof response === 'object' ? '' : asText(response))

export const potentialCustomerApi = {
  fetchPotentialCustomer: (criteria: LeadSearchRequest, page: number) =>
    apiClient
      .post(MS_CUSTOMER_ORG.LEADS_SEARCH, criteria, { params: { page, size: 10 } })
      .then(asPage(asLead)),

  /** Returns the code of the new lead, or an empty string if the server sends none. */
  createPotentialCustomer: (lead: LeadRecord) => apiClient.post(MS_CUSTOMER_ORG.LEADS, lead).then(asNewCode),

  getLeadInfo: (leadCode: LeadDTO['leadCode']) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.LEADS, leadCode)).then(asLead),

  /** Fails if the response contains no lead code. Saving an empty lead would erase the stored data. */
  getLeadToEdit: async (leadCode: LeadDTO['leadCode']) => {
    const lead = await potentialCustomerApi.getLeadInfo(leadCode)
    if (!(Number(lead.leadCode) > 0)) throw invalidResponseError()
    return lead
  },

  updateLeadInfo: (lead: LeadRecord, leadCode: LeadDTO['leadCode']) =>
    apiClient.put(withId(MS_CUSTOMER_ORG.LEADS, leadCode), lead).then(asNothing),

  updateDetailInfo: (changes: LeadDetailChanges) =>
    apiClient.put(MS_CUSTOMER_ORG.UPDATE_LEAD_DETAIL, changes).then(asNothing),

  changeLeadStatus: (leadCode: LeadDTO['leadCode'], status: string) =>
    apiClient
      .put(withId(MS_CUSTOMER_ORG.CHANGE_LEAD_STATUS, leadCode), {}, { params: { status } })
      .then(asNothing),

  postExtendTime: (id: LeadDTO['id'], leadCode: LeadDTO['leadCode']) =>
    apiClient.post(MS_CUSTOMER_ORG.EXTEND_TIME, { id, leadCode }).then(asNothing),

  putCategoryDailog: (rmCode: string, listLeadCode: number[]) =>
    apiClient.put(MS_CUSTOMER_ORG.CATEGORY_DAILOG, { rmCode, listLeadCode }).then(asNothing),

  fetchIndustry: () => apiClient.get(MS_SALE.INDUSTRY).then(asList(asIndustry)),
}
