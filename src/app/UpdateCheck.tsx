import { useEffect, useEffectEvent } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { onAppState } from '#/platform/runtime/appState'
import { checkForUpdate, installUpdate } from '#/platform/runtime/updates'

/** Looks for a newer version at the start and at every return, and installs it at once. */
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
