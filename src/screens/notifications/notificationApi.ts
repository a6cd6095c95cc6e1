import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asCount, asList, asNothing, asRecord, asSent, asText, maybeFlag, orEmpty } from '#/api/readers'
import { withId } from '#/api/withId'

const { MS_ADMIN } = ApiEndpoints

/** One notification as the server lists it; some types carry codes inside their content. */
const asNotificationItem = asRecord({
  id: asText,
  title: asText,
  content: asText,
  notificationType: asText,
  read: maybeFlag,
  sendDate: asText,
  campaignId: asSent,
  segment: asText,
  taxCode: asText,
})

export type NotificationItem = ReturnType<typeof asNotificationItem>

/** One page of the list, and the number of unread notifications over all pages. */
const asNotificationPage = orEmpty(
  asRecord({ countUnreadNotification: asCount, notifications: asList(asNotificationItem) }),
)

export const notificationApi = {
  getAllNotification: (offset: number) =>
    apiClient.get(MS_ADMIN.GET_ALL_LOAN_NOTIFICATION, { offset }).then(asNotificationPage),

  putReadNotification: (id: string) =>
    apiClient.put(withId(MS_ADMIN.PUT_READ_ONE_NOTIFICATION, id)).then(asNothing),

  putAllReadNotification: () => apiClient.put(MS_ADMIN.PUT_READ_ALL_NOTIFICATION).then(asNothing),
}
