import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { Permission } from '#/api/loginTypes'
import { asList, asNothing, asPage } from '#/api/readers'
import { type ActivityKind, type ActivityOwner, asActivity, asContactPoint } from './activityTypes'

const { MS_CUSTOMER_ORG } = ApiEndpoints

/** Requests for the activity log and the contact persons of customers and leads. */
export const activityApi = {
  getListActivityHistory: (query: Query) =>
    apiClient.get(MS_CUSTOMER_ORG.LIST_ACTIVITY_HISTORY, query).then(asPage(asActivity)),

  saveActivityHistory: (activity: { type: ActivityKind; isActive: true } & ActivityOwner & Permission) =>
    apiClient.post(MS_CUSTOMER_ORG.SAVE_NEW_NOTE, activity).then(asNothing),

  /**
   * Adds a note to the activity log or, if `logId` is set, changes the text of an entry. The server expects
   * the data in the query string.
   */
  createNewNote: (
    note: { content: string; logId?: string; type?: string } & Partial<ActivityOwner> & Permission,
  ) => apiClient.post(MS_CUSTOMER_ORG.CREATE_NEW_NOTE, {}, { params: note }).then(asNothing),

  getAllEmail: (owner: { customerCode: string; leadCode: string } & Permission) =>
    apiClient.post(MS_CUSTOMER_ORG.LIST_ALL_EMAIL, owner).then(asList(asContactPoint)),
}
