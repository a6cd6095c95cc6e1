import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import {
  asCount,
  asList,
  asNothing,
  asRecord,
  asText,
  asTextOrNumber,
  maybeFlag,
  orEmpty,
} from '#/api/readers'
import { withId } from '#/api/withId'

const { MS_ADMIN } = ApiEndpoints

/** A notification in the list. For some types, `content` also contains codes, such as a customer code. */
const asNotificationItem = asRecord({
  id: asText,
  title: asText,
  content: asText,
  notificationType: asText,
  read: maybeFlag,
  sendDate: asText,
  campaignId: asTextOrNumber,
  segment: asText,
  taxCode: asText,
})

export type NotificationItem = ReturnType<typeof asNotificationItem>

/** A page of results. `countUnreadNotification` is the number of unread notifications on all pages. */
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
