import { store } from '#/store/store'
import { notificationApi } from './notificationApi'
import { setCountUnreadNotification } from './notificationSlice'

/** Loads the number of unread notifications, which the bell icon shows. */
export async function countUnread() {
  const { countUnreadNotification } = await notificationApi.getAllNotification(0)
  store.dispatch(setCountUnreadNotification(countUnreadNotification))
}
