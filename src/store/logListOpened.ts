import { logEvent } from '#/platform/runtime/analytics'
import { dayjs } from '#/utils/dates'
import { store } from './store'

/** Tells the analytics service who has opened a list, and when. */
export function logOpening(event: string) {
  const userName = store.getState().userSlice.basicUserInfo?.username ?? ''
  logEvent(event, { userName: `${userName} - ${dayjs().format('HH:mm - DD/MM/YYYY')}` })
}
