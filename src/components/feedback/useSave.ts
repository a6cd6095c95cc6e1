import { useRef, useState } from 'react'
import type { AppError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useMarkSaved } from '#/components/fields/useUnsavedText'
import { useAppNavigation } from '#/utils/navigation'
import { showToast } from './AppToastHost'

export type Save<Answer> = {
  call: () => Promise<Answer>
  /**
   * Identifies the change, so that a double tap doesn't save it twice. Changes without an `id` count as the
   * same change.
   */
  id?: string
  /** Text of the success toast. If omitted, no toast is shown. */
  toast?: string
  toastTime?: number
  /** How an error is shown: in a dialog, in a toast, or by a function. */
  onError?: 'dialog' | 'toast' | ((message: string, error: AppError) => void)
  onSaved?: (answer: Answer) => void
  /** Called after a successful save. If omitted, the screen closes. */
  next?: (answer: Answer) => void
}

/** Saves a screen's changes on the server. Only one save runs at a time. */
export function useSave() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const markSaved = useMarkSaved()
  const [busy, setBusy] = useState(false)
  // A ref instead of state, because the return key can trigger two saves before the next render.
  const queue = useRef<{ id?: string; send: () => void }[]>([])

  const end = () => {
    queue.current.shift()
    setBusy(queue.current.length > 0)
    queue.current[0]?.send()
  }

  const send = <Answer>({ call, toast, toastTime, onError = 'dialog', onSaved, next }: Save<Answer>) => {
    new Promise<Answer>(resolve => resolve(call())).then(
      answer => {
        end()
        markSaved()
        if (toast) showToast({ type: 'success_create', text1: toast, visibilityTime: toastTime })
        onSaved?.(answer)
        if (next) next(answer)
        else navigation.goBack()
      },
      (reason: unknown) => {
        const error = toAppError(reason)
        const { message } = error
        end()
        if (typeof onError === 'function') onError(message, error)
        else if (onError === 'toast') showToast({ type: 'error', text1: message })
        else showDialog(errorDialog(message))
      },
    )
  }

  const save = <Answer>(asked: Save<Answer>) => {
    const isAskedAgain = queue.current.at(-1)?.id === asked.id && queue.current.length > 0
    if (isAskedAgain) return
    setBusy(true)
    if (queue.current.push({ id: asked.id, send: () => send(asked) }) === 1) send(asked)
  }

  return { busy, save }
}
