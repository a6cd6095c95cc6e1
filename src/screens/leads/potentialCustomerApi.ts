import { type ActivityKind, type ActivityOwner, asActivity, asContactPoint } from '#/activity/activityTypes'
import { asList, asNothing, asPage, asText } from '#/api/answers'
import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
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

type Permission = { rsId: string; scope: string }

/** The lead is there, whatever else was answered in place of its code. */
const asNewCode = (answer: unknown) => (typeof answer === 'object' ? '' : asText(answer))

/** Leads, and the activity log that the whole application shares. */
export const potentialCustomerApi = {
  fetchPotentialCustomer: (criteria: LeadSearchRequest, page: number) =>
    apiClient
      .post(MS_CUSTOMER_ORG.LEADS_SEARCH, criteria, { params: { page, size: 10 } })
      .then(asPage(asLead)),

  /** Resolves with the new lead's code; empty when the server gives none. */
  createPotentialCustomer: (lead: LeadRecord) => apiClient.post(MS_CUSTOMER_ORG.LEADS, lead).then(asNewCode),

  getLeadInfo: (leadCode: LeadDTO['leadCode']) =>
    apiClient.get(withId(MS_CUSTOMER_ORG.LEADS, leadCode)).then(asLead),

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

  getListActivityHistory: (query: Query) =>
    apiClient.get(MS_CUSTOMER_ORG.LIST_ACTIVITY_HISTORY, query).then(asPage(asActivity)),

  saveActivityHistory: (activity: { type: ActivityKind; isActive: true } & ActivityOwner & Permission) =>
    apiClient.post(MS_CUSTOMER_ORG.SAVE_NEW_NOTE, activity).then(asNothing),

  /** Everything travels in the query; `logId` rewrites the text of an existing entry. */
  createNewNote: (
    note: { content: string; logId?: string; type?: string } & Partial<ActivityOwner> & Permission,
  ) => apiClient.post(MS_CUSTOMER_ORG.CREATE_NEW_NOTE, {}, { params: note }).then(asNothing),

  getAllEmail: (owner: { customerCode: string; leadCode: string } & Permission) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_ALL_EMAIL, owner).then(asList(asContactPoint)),

  fetchIndustry: () => apiClient.get(MS_SALE.INDUSTRY).then(asList(asIndustry)),
}
