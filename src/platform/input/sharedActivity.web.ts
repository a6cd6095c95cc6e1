import { AppConstants } from '#/utils/constants'

const LAST_ACTIVITY = 'LAST_ACTIVITY'

/** The browser only knows the name of the user who logged in last. Other users don't share their activity. */
const isLastUser = (userName: string) =>
  localStorage.getItem(AppConstants.ASYNC_STORAGE_KEY.PREV_USER_NAME) === userName

let saved = 0

/** Saves when the user was active, so that they stay logged in in other windows. Accurate to five seconds. */
export function shareActivity(userName: string, time: number) {
  const rounded = time - (time % 5000)
  if (rounded === saved) return
  saved = rounded
  try {
    if (isLastUser(userName)) localStorage.setItem(LAST_ACTIVITY, `${rounded}`)
  } catch {
    // The user has blocked cookies, so each window only counts its own activity.
  }
}

/** Returns when the user was last active in any window, or 0 if this is unknown. */
export function getSharedActivity(userName: string): number {
  try {
    const time = Number(localStorage.getItem(LAST_ACTIVITY))
    // A time in the future was saved before the clock was set back.
    return isLastUser(userName) && time <= Date.now() ? time : 0
  } catch {
    return 0
  }
}
