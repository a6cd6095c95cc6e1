import { useRef, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { oneAtATime } from '#/api/oneAtATime'
import { useDocumentList } from '#/api/useDocumentList'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import type { ChosenFile, FileChoice } from '#/platform/files/chooseFiles'
import { onboardSupportApi } from '../onboardSupportApi'
import type { ContractFile, RequestId } from '../onboardSupportTypes'
import type { LeaveAfter } from '../useSaveDraft'
import { tellFailure } from '../useStatusAction'
import { type DocumentKey, documents } from './contractDocuments'
import { contractUpload } from './contractUpload'
import { useContractChoice } from './useChooseContractFiles'

/** The files of one document of a contract. */
export function useContractDocument(requestId: RequestId, key: DocumentKey, leaveAfter: LeaveAfter) {
  const { type } = documents[key]
  const { showDialog } = useDialog()
  const chooseFiles = useContractChoice()
  /** Unknown until they are loaded. */
  const [stored, setStored] = useState<ContractFile[]>()
  const [dropsUnderWay, setDropsUnderWay] = useState(0)
  const dropsAsked = useRef(0)
  // Loading, uploading and deleting run one after the other, so that none of them undoes a later one.
  const [inTurn] = useState(oneAtATime)

  const list = useDocumentList({
    stored: stored ?? [],
    change: update => setStored(now => update(now ?? [])),
    idOf: ({ fileId }) => fileId,
    deleteFile: ({ fileId }) => onboardSupportApi.deleteImageContractCA({ docId: fileId }),
    onDeleteFailure: message => showDialog(tellFailure(message)),
  })

  const load = () =>
    inTurn(async () => setStored((await onboardSupportApi.getImageContractCA({ requestId, type }))[key]))

  const upload = async (files: ChosenFile[], isWanted: () => boolean) => {
    const added: ContractFile[] = []
    const storeAll = async () => {
      for (const file of files) {
        if (!isWanted()) return
        const fileId = await contractUpload.uploadFile(file, requestId, type)
        if (fileId) added.push({ fileId, fileType: file.type, uri: file.uri })
      }
    }
    const storing = inTurn(storeAll)
    leaveAfter(storing)
    // What has been stored before a failure is stored.
    await storing.catch(error => showDialog(tellFailure(toAppError(error).message)))
    return added
  }

  const choose = async (source: FileChoice['source']) => {
    const dropsBefore = dropsAsked.current
    const files = await chooseFiles(source).catch(() => [])
    if (files.length > 0) list.add(() => upload(files, () => dropsAsked.current === dropsBefore))
  }

  /** Deletes all of them; an upload ends with the file that is on its way. Fails if any may be left. */
  const drop = () => {
    const isEmpty = stored?.length === 0 && !list.isUploading
    dropsAsked.current += 1
    setDropsUnderWay(count => count + 1)
    return inTurn(async () => {
      await onboardSupportApi.deleteImageContractCAById({ requestId, type })
      setStored([])
    })
      .catch(error => isEmpty || Promise.reject(error))
      .finally(() => setDropsUnderWay(count => count - 1))
  }

  const isDropping = dropsUnderWay > 0
  return {
    files: isDropping ? [] : list.files,
    isUploading: list.isUploading,
    isDeleting: isDropping || list.isDeleting,
    load,
    choose,
    removeAt: list.removeAt,
    drop,
  }
}
