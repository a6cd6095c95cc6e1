import { apiClient } from '#/api/apiClient'
import { loginAPI } from '#/api/loginAPI'
import { forgetAnswers, onSessionExpired } from '#/api/sessionExpiry'
import { emptyCache } from '#/platform/files/cache'
import { sessionEnded } from '#/store/sessionEnded'
import { store } from '#/store/store'
import { localTimeout } from './localTimeout'

/** The one way out of a session, whoever or whatever ends it: nothing of it is left for the next user. */
export function endSession({ isExpired = false } = {}) {
  const token = apiClient.getAccessToken()
  if (token) loginAPI.logout(token).catch(() => {})
  apiClient.endSession()
  localTimeout.stop()
  forgetAnswers()
  emptyCache()
  store.dispatch(sessionEnded({ isExpired }))
}

/** During a login the failed step reports by itself. */
onSessionExpired(() => {
  if (store.getState().userSlice.detailUserInfo) endSession({ isExpired: true })
})
