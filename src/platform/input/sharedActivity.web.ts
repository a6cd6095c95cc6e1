import { ignoreErrors } from '#/platform/device/storage.web'
import { AppConstants } from '#/utils/constants'

const LAST_ACTIVITY = 'LAST_ACTIVITY'

/** Only the user who logged in last shares their activity, because the browser stores no other user name. */
const isLastUser = (userName: string) =>
  localStorage.getItem(AppConstants.ASYNC_STORAGE_KEY.PREV_USER_NAME) === userName

let saved = 0

/** Saves when the user was active, so that they stay logged in in other windows. Accurate to five seconds. */
export function shareActivity(userName: string, time: number) {
  const rounded = time - (time % 5000)
  if (rounded === saved) return
  saved = rounded
  // If the user has blocked cookies, each window only counts its own activity.
  ignoreErrors(() => {
    if (isLastUser(userName)) localStorage.setItem(LAST_ACTIVITY, `${rounded}`)
  })
}

/** Returns when the user was last active in any window, or 0 if this is unknown. */
export function getSharedActivity(userName: string): number {
  const time = Number(ignoreErrors(() => isLastUser(userName) && localStorage.getItem(LAST_ACTIVITY)))
  // A time in the future was saved before the clock was set back.
  return time <= Date.now() ? time : 0
}
