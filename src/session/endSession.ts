import { apiClient } from '#/api/apiClient'
import { loginAPI } from '#/api/loginAPI'
import { clearSessionCaches, onSessionExpired } from '#/api/sessionExpiry'
import { emptyCache } from '#/platform/files/cache'
import { sessionEnded } from '#/store/sessionEnded'
import { store } from '#/store/store'
import { localTimeout } from './localTimeout'

/** Ends the session, resets the store and empties the caches. */
export function endSession({ isExpired = false } = {}) {
  const token = apiClient.getAccessToken()
  if (token) loginAPI.logout(token).catch(() => {})
  apiClient.endSession()
  localTimeout.stop()
  clearSessionCaches()
  emptyCache()
  store.dispatch(sessionEnded({ isExpired }))
}

/**
 * Ends the session when the server rejects the token. During login, the login screen shows the error instead.
 */
onSessionExpired(() => {
  if (store.getState().userSlice.detailUserInfo) endSession({ isExpired: true })
})
