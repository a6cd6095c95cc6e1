import { useRef, useState } from 'react'
import type { AppError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useAppNavigation } from '#/utils/navigation'
import { showToast } from './AppToastHost'

export type Save<Answer> = {
  call: () => Promise<Answer>
  /** Tells it from the other saves of its screen, where there are several: the row and the text that it sends. */
  id?: string
  /** The toast after a success; without it none shows. */
  toast?: string
  toastTime?: number
  /** Where a failure is told, or what tells it. */
  failure?: 'dialog' | 'toast' | ((message: string, error: AppError) => void)
  onSaved?: (answer: Answer) => void
  /** What follows; without it the screen closes. */
  next?: (answer: Answer) => void
}

/**
 * The saves of a screen, one at a time. One that is asked for again while it is under way is sent once; another one
 * waits for its turn.
 */
export function useSave() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const [busy, setBusy] = useState(false)
  // One touch can ask twice before the screen is drawn again, by the return key and by the field it leaves.
  const queue = useRef<{ id?: string; send: () => void }[]>([])

  const end = () => {
    queue.current.shift()
    setBusy(queue.current.length > 0)
    queue.current[0]?.send()
  }

  const send = <Answer>({ call, toast, toastTime, failure = 'dialog', onSaved, next }: Save<Answer>) => {
    new Promise<Answer>(resolve => resolve(call())).then(
      answer => {
        end()
        if (toast) showToast({ type: 'success_create', text1: toast, visibilityTime: toastTime })
        onSaved?.(answer)
        if (next) next(answer)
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

  const save = <Answer>(asked: Save<Answer>) => {
    const isAskedAgain = queue.current.at(-1)?.id === asked.id && queue.current.length > 0
    if (isAskedAgain) return
    setBusy(true)
    if (queue.current.push({ id: asked.id, send: () => send(asked) }) === 1) send(asked)
  }

  return { busy, save }
}
