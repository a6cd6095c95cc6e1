import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'

/** One notification as the server lists it; some types carry codes inside their content. */
export type NotificationItem = {
  id: string | number
  title?: string | null
  content?: string | null
  notificationType: string
  read: boolean
  sendDate: string
  campaignId?: string | null
  segment?: string | null
  taxCode?: string | null
}

/** One page of the list, and the number of unread notifications over all pages. */
export type NotificationPage = { countUnreadNotification: number; notifications: NotificationItem[] }

export const notificationApi = {
  getAllNotification: (offset: number) =>
    apiClient.get<NotificationPage>(ApiEndpoints.MS_ADMIN.GET_ALL_LOAN_NOTIFICATION, { offset }),

  putReadNotification: (id: string | number) =>
    apiClient.put(withId(ApiEndpoints.MS_ADMIN.PUT_READ_ONE_NOTIFICATION, id)),

  putAllReadNotification: () => apiClient.put(ApiEndpoints.MS_ADMIN.PUT_READ_ALL_NOTIFICATION),
}
