/*
 * Queues the requests that send the draft and delays leaving until they and the registered uploads
 * have finished. `saveDraft` and `sendDraft` both go through `send`, which chains each request to
 * `lastSave`, so an earlier draft save can't overtake a later approval request. `isSaved`,
 * `uploads` and the draft in the store together tell `useSaveBeforeLeaving` whether anything is
 * still open.
 */
import { useRef } from 'react'
import { handleException, toAppError } from '#/api/createAppError'
import type { Permission } from '#/api/loginTypes'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { useSaveBeforeLeaving } from '#/components/feedback/useSaveBeforeLeaving'
import { useMarkSaved } from '#/components/fields/useUnsavedText'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { checkNullOrEmpty } from '#/utils/empty'
import { onboardSupportApi } from './onboardSupportApi'
import { toggleLoadingDetail } from './onboardSupportSlice'
import type { CADraft, RequestId } from './onboardSupportTypes'
import { readDraft } from './openRequest'
import { failureDialog } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

export type FinishBeforeLeaving = (upload: Promise<unknown>) => void

/**
 * Saves the RM's changes to an online banking registration. Only one save runs at a time, so that the newest
 * changes win.
 */
export function useSaveDraft(id: RequestId) {
  const dispatch = useAppDispatch()
  const showDialog = useScreenDialog()
  const permission = useSupportPermission()
  const markSaved = useMarkSaved()
  const lastSave = useRef<Promise<unknown>>(Promise.resolve())
  // Only `send` sets this to false, so a changed draft counts as unsaved from the moment it is
  // handed to `send`, not from the edit itself.
  const isSaved = useRef(true)

  const send = <Reply>(call: (id: RequestId, draft: CADraft & Permission) => Promise<Reply>) => {
    const draft = { ...readDraft(), ...permission }
    // The draft was read above, so a queued request carries the changes as they were at the call,
    // not when its turn comes. The `catch` lets it go out even if the request before it failed.
    const sending = lastSave.current.catch(handleException).then(() => call(id, draft))
    lastSave.current = sending
    isSaved.current = false
    sending.then(() => {
      // With saves A and B queued, A's success ends here because `lastSave` is already B. Only B's
      // success marks the fields as saved.
      if (lastSave.current !== sending) return
      isSaved.current = true
      markSaved()
    }, handleException)
    return sending
  }
  const uploads = useRef(new Set<Promise<unknown>>())
  const runAfterSaving = useSaveBeforeLeaving({
    isSaved: () => uploads.current.size === 0 && (isSaved.current || checkNullOrEmpty(readDraft())),
    save: () => {
      // Send the draft again if saving it failed.
      const saved = lastSave.current.catch(() => send(onboardSupportApi.saveDraftCA))
      return Promise.all([saved, ...uploads.current]).then(() => true)
    },
    isLoading: useAppSelector(state => state.onboardSupportState.isLoadingUpdateDetail),
    setIsLoading: isLoading => dispatch(toggleLoadingDetail(isLoading)),
    createErrorDialog: failureDialog,
  })

  return {
    /** Saves the draft. Shows an error only if `showsError` is true. */
    saveDraft: ({ showsError = false } = {}) => {
      if (checkNullOrEmpty(readDraft())) return
      send(onboardSupportApi.saveDraftCA).catch(
        error => showsError && showDialog(failureDialog(toAppError(error).message)),
      )
    },
    sendDraft: () => send(onboardSupportApi.sendApproveRequestCA),
    finishBeforeLeaving: (upload: Promise<unknown>) => {
      const end = () => uploads.current.delete(upload)
      uploads.current.add(upload)
      // A failed upload is removed as well, otherwise it would count as under way forever.
      upload.then(end, end)
    },
    runAfterSaving,
  }
}
