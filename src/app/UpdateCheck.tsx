import { useEffect, useEffectEvent } from 'react'
import { apiClient } from '#/api/apiClient'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { onAppActive } from '#/platform/runtime/appState'
import { checkForUpdate, installUpdate } from '#/platform/runtime/updates'
import { useAppSelector } from '#/store/hooks'

/**
 * Installs updates, but only while nobody is logged in, because an update restarts the app. Checks for them
 * when the app starts or returns to the foreground, and after a logout.
 */
export function UpdateCheck() {
  const { showDialog, hideDialog } = useDialog()
  // If the session has expired, wait until the user has closed the message about it.
  const canRestart = useAppSelector(
    ({ userSlice }) => userSlice.detailUserInfo === undefined && !userSlice.isSessionExpired,
  )
  const check = useEffectEvent(async () => {
    // If there is an access token, the user has logged in during the check.
    if (!(await checkForUpdate()) || apiClient.getAccessToken()) return
    showDialog({ dialogType: 'loading', title: 'Cập nhật ứng dụng', message: 'Đang cài đặt phiên bản mới…' })
    if (!(await installUpdate())) hideDialog()
  })
  useEffect(() => {
    if (!canRestart) return
    check()
    return onAppActive(check)
  }, [canRestart])
  return null
}
