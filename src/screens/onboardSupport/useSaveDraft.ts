import { useRef } from 'react'
import type { AppError } from '#/api/appError'
import { handleException } from '#/api/createAppError'
import type { Permission } from '#/api/loginTypes'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { checkNullOrEmpty } from '#/utils/empty'
import { onboardSupportApi } from './onboardSupportApi'
import type { CADraft, RequestId } from './onboardSupportTypes'
import { readDraft } from './openRequest'
import { tellFailure } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

/** Saves what has been changed of a registration, one save after the other, so that the last one holds. */
export function useSaveDraft(id: RequestId) {
  const showDialog = useScreenDialog()
  const permission = useSupportPermission()
  const lastSave = useRef<Promise<unknown>>(Promise.resolve())
  const isStored = useRef(true)

  const send = <Reply>(call: (id: RequestId, draft: CADraft & Permission) => Promise<Reply>) => {
    const draft = { ...readDraft(), ...permission }
    const sending = lastSave.current.catch(handleException).then(() => call(id, draft))
    lastSave.current = sending
    isStored.current = false
    sending.then(() => {
      if (lastSave.current === sending) isStored.current = true
    }, handleException)
    return sending
  }
  return {
    /** A failure is told only to whoever has asked for the save. */
    saveDraft: ({ tells = false } = {}) => {
      if (checkNullOrEmpty(readDraft())) return
      send(onboardSupportApi.saveDraftCA).catch(
        ({ message }: AppError) => tells && showDialog(tellFailure(message)),
      )
    },
    isDraftStored: () => isStored.current || checkNullOrEmpty(readDraft()),
    /** Ends when the server has the newest draft. One that has failed is sent again. */
    settleDraft: () => lastSave.current.catch(() => send(onboardSupportApi.saveDraftCA)),
    sendDraft: () => send(onboardSupportApi.sendApproveRequestCA),
  }
}
