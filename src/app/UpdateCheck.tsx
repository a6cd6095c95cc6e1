import { useEffect, useEffectEvent } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { onAppState } from '#/platform/runtime/appState'
import { checkForUpdate, installUpdate } from '#/platform/runtime/updates'

/** Checks for an update when the app starts or returns to the foreground, and installs it immediately. */
export function UpdateCheck() {
  const { showDialog, hideDialog } = useDialog()
  const check = useEffectEvent(async () => {
    if (!(await checkForUpdate())) return
    showDialog({ dialogType: 'loading', title: 'Cập nhật ứng dụng', message: 'Đang cài đặt phiên bản mới…' })
    if (!(await installUpdate())) hideDialog()
  })
  useEffect(() => {
    check()
    return onAppState(state => {
      if (state === 'active') check()
    })
  }, [])
  return null
}
