import { useEffect, useEffectEvent } from 'react'
import { parseMessageBody } from '#/screens/notifications/pushMessageBody'
import { actionNavigationNotify } from '#/screens/notifications/pushRouter'
import { useAppSelector } from '#/store/hooks'

/** After the login, opens the push message that the user tapped before logging in. */
export function useParkedMessage() {
  const message = useAppSelector(state => state.notificationState.remoteMessage)
  const username = useAppSelector(state => state.userSlice.basicUserInfo?.username)
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  const open = useEffectEvent(() => {
    if (message.id !== '' && parseMessageBody(message)?.createdBy === username)
      actionNavigationNotify(message)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: also run when `message` or `username` changes
  useEffect(() => {
    if (isLoggedIn) open()
  }, [message, username, isLoggedIn])
}
