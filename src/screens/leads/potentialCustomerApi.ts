import { type ActivityKind, type ActivityOwner, asActivity, asContactPoint } from '#/activity/activityTypes'
import { asList, asNothing, asPage } from '#/api/answers'
import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { IndustryDTO, LeadDetailChanges, LeadDTO, LeadRecord, LeadSearchRequest } from './leadTypes'

const { MS_CUSTOMER_ORG, MS_SALE } = ApiEndpoints

type Permission = { rsId: string; scope: string }

const withCode = (path: string, leadCode: string) => `${path}/${encodeURIComponent(leadCode)}`

/** Leads, and the activity log that the whole application shares. */
export const potentialCustomerApi = {
  fetchPotentialCustomer: (criteria: LeadSearchRequest, page: number) =>
    apiClient.post<{ content: LeadDTO[] }>(MS_CUSTOMER_ORG.LEADS_SEARCH, criteria, {
      params: { page, size: 10 },
    }),

  /** Resolves with the new lead's code; empty when the server gives none. */
  createPotentialCustomer: (lead: LeadRecord) =>
    apiClient.post<string | number | null>(MS_CUSTOMER_ORG.LEADS, lead),

  getLeadInfo: (leadCode: string) => apiClient.get<LeadDTO>(withCode(MS_CUSTOMER_ORG.LEADS, leadCode)),

  updateLeadInfo: (lead: LeadRecord, leadCode: string) =>
    apiClient.put(withCode(MS_CUSTOMER_ORG.LEADS, leadCode), lead),

  updateDetailInfo: (changes: LeadDetailChanges) =>
    apiClient.put(MS_CUSTOMER_ORG.UPDATE_LEAD_DETAIL, changes),

  changeLeadStatus: (leadCode: string, status: string) =>
    apiClient.put(withCode(MS_CUSTOMER_ORG.CHANGE_LEAD_STATUS, leadCode), {}, { params: { status } }),

  postExtendTime: (id: string, leadCode: string) =>
    apiClient.post(MS_CUSTOMER_ORG.EXTEND_TIME, { id, leadCode }),

  putCategoryDailog: (rmCode: string, listLeadCode: number[]) =>
    apiClient.put(MS_CUSTOMER_ORG.CATEGORY_DAILOG, { rmCode, listLeadCode }),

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

  fetchIndustry: () => apiClient.get<IndustryDTO[]>(MS_SALE.INDUSTRY),
}
