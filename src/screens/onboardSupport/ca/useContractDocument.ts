import { useRef, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { oneAtATime } from '#/api/oneAtATime'
import { useDocumentList } from '#/api/useDocumentList'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import type { ChosenFile, FileChoice } from '#/platform/files/chooseFiles'
import { onboardSupportApi } from '../onboardSupportApi'
import type { ContractFile, RequestId } from '../onboardSupportTypes'
import type { FinishBeforeLeaving } from '../useSaveDraft'
import { failureDialog } from '../useStatusAction'
import { type DocumentKey, documents } from './contractDocuments'
import { contractUpload } from './contractUpload'
import { useChooseContractFiles } from './useChooseContractFiles'

/** Loads, uploads and deletes the files of one contract document. */
export function useContractDocument(
  requestId: RequestId,
  key: DocumentKey,
  finishBeforeLeaving: FinishBeforeLeaving,
) {
  const { type } = documents[key]
  const { showDialog } = useDialog()
  const contractFiles = useChooseContractFiles()
  /** Undefined until it is known which files the server has. */
  const [stored, setStored] = useState<ContractFile[]>()
  const [runningDeletions, setRunningDeletions] = useState(0)
  const requestedDeletions = useRef(0)
  // Makes `deleteAll` wait for a running upload. Otherwise, the file being uploaded wouldn't be deleted.
  const [runInSequence] = useState(oneAtATime)

  const list = useDocumentList({
    stored: stored ?? [],
    change: update => setStored(now => update(now ?? [])),
    idOf: ({ fileId }) => fileId,
    deleteFile: ({ fileId }) => onboardSupportApi.deleteImageContractCA({ docId: fileId }),
    onDeleteFailure: message => showDialog(failureDialog(message)),
  })

  const load = () =>
    runInSequence(async () =>
      setStored((await onboardSupportApi.getImageContractCA({ requestId, type }))[key]),
    )

  const upload = async (files: ChosenFile[], isWanted: () => boolean) => {
    const added: ContractFile[] = []
    const storeAll = async () => {
      // Compressing photos can take seconds, so it counts as part of the upload.
      for (const file of await contractFiles.prepare(files)) {
        if (!isWanted()) return
        const fileId = await contractUpload.uploadFile(file, requestId, type)
        if (fileId) added.push({ fileId, fileType: file.type, uri: file.uri })
      }
    }
    const storing = runInSequence(storeAll)
    finishBeforeLeaving(storing)
    // If a file fails to upload, the files before it are still added to the list.
    await storing.catch(error => showDialog(failureDialog(toAppError(error).message)))
    return added
  }

  const choose = async (source: FileChoice['source']) => {
    const deletionsBefore = requestedDeletions.current
    const files = await contractFiles.choose(source).catch(() => [])
    if (files.length > 0) list.add(() => upload(files, () => requestedDeletions.current === deletionsBefore))
  }

  /** Deletes all files, including a file that is still being uploaded. */
  const deleteAll = () => {
    const isEmpty = stored?.length === 0 && !list.isUploading
    requestedDeletions.current += 1
    setRunningDeletions(count => count + 1)
    return runInSequence(async () => {
      await onboardSupportApi.deleteImageContractCAById({ requestId, type })
      setStored([])
    })
      .catch(error => isEmpty || Promise.reject(error))
      .finally(() => setRunningDeletions(count => count - 1))
  }

  const isDeletingAll = runningDeletions > 0
  return {
    files: isDeletingAll ? [] : list.files,
    isUploading: list.isUploading,
    /** True while uploads or deletions are running. */
    isPending: list.isUploading || list.isDeleting || isDeletingAll,
    load,
    choose,
    removeAt: list.removeAt,
    deleteAll,
  }
}
