import { logEvent } from '#/platform/runtime/analytics'
import { dayjs } from '#/utils/dates'
import { store } from './store'

/** Reports to the analytics service that the user has opened a list. */
export function logListOpened(event: string) {
  const userName = store.getState().userSlice.basicUserInfo?.username ?? ''
  logEvent(event, { userName: `${userName} - ${dayjs().format('HH:mm - DD/MM/YYYY')}` })
}
