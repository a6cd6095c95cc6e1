import { useEffect, useEffectEvent } from 'react'
import { apiClient } from '#/api/apiClient'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { onAppState } from '#/platform/runtime/appState'
import { downloadUpdate, restartWithUpdate } from '#/platform/runtime/updates'
import { useAppSelector } from '#/store/hooks'

/**
 * Downloads updates when the app starts, when it returns to the foreground, and after a logout. Installing an
 * update restarts the app, so this only happens while nobody is logged in.
 */
export function UpdateCheck() {
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  const { showDialog, hideDialog } = useDialog()
  const update = useEffectEvent(async () => {
    // Unlike `isLoggedIn`, the token is already set while the login is loading the user's data.
    if (!(await downloadUpdate()) || apiClient.getAccessToken()) return
    showDialog({ dialogType: 'loading', title: 'Cập nhật ứng dụng', message: 'Đang cài đặt phiên bản mới…' })
    if (!(await restartWithUpdate())) hideDialog()
  })
  useEffect(() => {
    if (!isLoggedIn) update()
  }, [isLoggedIn])
  useEffect(
    () =>
      onAppState(state => {
        if (state === 'active') update()
      }),
    [],
  )
  return null
}
