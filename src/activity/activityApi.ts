import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing, asPage } from '#/api/readers'
import { type ActivityKind, type ActivityOwner, asActivity, asContactPoint } from './activityTypes'

const { MS_CUSTOMER_ORG } = ApiEndpoints

/** The activity log of customers and leads, and the ways to reach them. */
export const activityApi = {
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
}
