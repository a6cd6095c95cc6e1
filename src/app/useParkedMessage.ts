import { useEffect, useEffectEvent } from 'react'
import { readMessageBody } from '#/screens/notifications/pushMessageBody'
import { actionNavigationNotify } from '#/screens/notifications/pushRouter'
import { useAppSelector } from '#/store/hooks'

/** Opens what a push message names once the user whom it is meant for is logged in. */
export function useParkedMessage() {
  const message = useAppSelector(state => state.notificationState.remoteMessage)
  const username = useAppSelector(state => state.userSlice.basicUserInfo?.username)
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  const open = useEffectEvent(() => {
    if (message.id !== '' && readMessageBody(message)?.createdBy === username) actionNavigationNotify(message)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of the three may be the last to arrive
  useEffect(() => {
    if (isLoggedIn) open()
  }, [message, username, isLoggedIn])
}
