import { useRef, useState } from 'react'
import type { AppError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import { useAppNavigation } from '#/utils/navigation'
import { useDialog } from './AppDialogProvider'
import { showToast } from './AppToastHost'
import { errorDialog } from './errorDialog'

export type Save<Answer> = {
  call: () => Promise<Answer>
  /** The toast after a success; without it none shows. */
  toast?: string
  toastTime?: number
  /** Where a failure is told, or what tells it. */
  failure?: 'dialog' | 'toast' | ((message: string, error: AppError) => void)
  onSaved?: (answer: Answer) => void
  /** What follows; without it the screen closes. */
  leave?: (answer: Answer) => void
}

/** Saves of a dialog, one at a time: what is asked for while one is under way is not sent. */
export function useSave() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const [busy, setBusy] = useState(false)
  // One touch can ask twice before the screen is drawn again, by the return key and by the field it leaves.
  const isSaving = useRef(false)

  const end = () => {
    isSaving.current = false
    setBusy(false)
  }

  const save = <Answer>({ call, toast, toastTime, failure = 'dialog', onSaved, leave }: Save<Answer>) => {
    if (isSaving.current) return
    isSaving.current = true
    setBusy(true)
    call().then(
      answer => {
        end()
        if (toast) showToast({ type: 'success_create', text1: toast, visibilityTime: toastTime })
        onSaved?.(answer)
        if (leave) leave(answer)
        else navigation.goBack()
      },
      (reason: unknown) => {
        const error = toAppError(reason)
        const { message } = error
        end()
        if (typeof failure === 'function') failure(message, error)
        else if (failure === 'toast') showToast({ type: 'error', text1: message })
        else showDialog(errorDialog(message))
      },
    )
  }

  return { busy, save }
}
