import { useRef } from 'react'
import { handleException, toAppError } from '#/api/createAppError'
import type { Permission } from '#/api/loginTypes'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useLeaveOnceStored } from '#/components/feedback/useSaveBeforeLeaving'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { checkNullOrEmpty } from '#/utils/empty'
import { onboardSupportApi } from './onboardSupportApi'
import { toggleLoadingDetail } from './onboardSupportSlice'
import type { CADraft, RequestId } from './onboardSupportTypes'
import { readDraft } from './openRequest'
import { tellFailure } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

export type LeaveAfter = (upload: Promise<unknown>) => void

/**
 * Saves what has been changed of a registration, one save after the other, so that the last one holds. The request is
 * left once the server has that and the uploads under way.
 */
export function useSaveDraft(id: RequestId) {
  const dispatch = useAppDispatch()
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
  const uploads = useRef(new Set<Promise<unknown>>())
  const goOnceStored = useLeaveOnceStored({
    isStored: () => uploads.current.size === 0 && (isStored.current || checkNullOrEmpty(readDraft())),
    store: () => {
      // A draft that has failed is sent again.
      const saved = lastSave.current.catch(() => send(onboardSupportApi.saveDraftCA))
      return Promise.all([saved, ...uploads.current]).then(() => true)
    },
    isCovered: useAppSelector(state => state.onboardSupportState.isLoadingUpdateDetail),
    cover: isCovered => dispatch(toggleLoadingDetail(isCovered)),
    failure: tellFailure,
  })

  return {
    /** A failure is told only to whoever has asked for the save. */
    saveDraft: ({ tells = false } = {}) => {
      if (checkNullOrEmpty(readDraft())) return
      send(onboardSupportApi.saveDraftCA).catch(
        error => tells && showDialog(tellFailure(toAppError(error).message)),
      )
    },
    sendDraft: () => send(onboardSupportApi.sendApproveRequestCA),
    leaveAfter: (upload: Promise<unknown>) => {
      const end = () => uploads.current.delete(upload)
      uploads.current.add(upload)
      upload.then(end, end)
    },
    goOnceStored,
  }
}
