import { store } from '#/store/store'
import { notificationApi } from './notificationApi'
import { setCountUnreadNotification } from './notificationSlice'

/** Asks the server for the number on the bell. */
export async function countUnread() {
  const { countUnreadNotification } = await notificationApi.getAllNotification(0)
  store.dispatch(setCountUnreadNotification(countUnreadNotification))
}
