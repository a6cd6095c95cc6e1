import { useRef } from 'react'
import type { AppError } from '#/api/appError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { checkNullOrEmpty } from '#/utils/empty'
import { onboardSupportApi } from './onboardSupportApi'
import type { RequestId } from './onboardSupportTypes'
import { readDraft } from './openRequest'
import type { LeaveAfter } from './useLeaveAfter'
import { tellFailure } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

/** Saves what has been changed of a registration, one save after the other, so that the last one holds. */
export function useSaveDraft(id: RequestId, leaveAfter: LeaveAfter) {
  const { showDialog } = useDialog()
  const permission = useSupportPermission()
  const lastSave = useRef<Promise<unknown>>(Promise.resolve())

  return {
    /** A failure is told only to whoever has asked for the save, or waits for it. */
    saveDraft: ({ tells = false } = {}) => {
      if (checkNullOrEmpty(readDraft())) return
      const draft = { ...readDraft(), ...permission }
      const save = lastSave.current.then(() => onboardSupportApi.saveDraftCA(id, draft))
      leaveAfter(save)
      lastSave.current = save.catch(({ message }: AppError) => tells && showDialog(tellFailure(message)))
    },
    sendDraft: () => {
      const draft = { ...readDraft(), ...permission }
      return lastSave.current.then(() => onboardSupportApi.sendApproveRequestCA(id, draft))
    },
  }
}
