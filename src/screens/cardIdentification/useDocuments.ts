import { useEffect, useRef, useState } from 'react'
import { handleException } from '#/api/createAppError'
import { useDocumentList } from '#/api/useDocumentList'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { cardUpload } from './cardUpload'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardDocumentEntry } from './upgradeCardTypes'

const maxDocuments = 20

/**
 * Uploads and deletes the documents of a card-linking request. Files are uploaded as soon as they are chosen.
 */
export function useDocuments() {
  const { showDialog } = useDialog()
  const { id, attachments } = useAppSelector(state => state.upgradeCardSlice.saveInfo)
  const [stored, change] = useState<CardDocumentEntry[]>(() =>
    (attachments ?? []).map(({ ecmFileId }) => ({ ecmFileId })),
  )
  /** Resolves the promise that `waitForChanges` has returned. */
  const resolveWaiting = useRef((_areStored: boolean) => {})
  const showError = (reason: string, files: ChosenFile[] = []) => {
    resolveWaiting.current(false)
    showDialog(errorDialog(reason + files.map(({ name }) => `${name}\n`).join()))
  }

  const {
    files: documents,
    isUploading,
    isDeleting,
    add,
    removeAt,
  } = useDocumentList({
    stored,
    change,
    idOf: ({ ecmFileId }) => ecmFileId,
    deleteFile: ({ ecmFileId }) => upgradeCardApi.deleteFile(convertString(ecmFileId)),
    getFile: ({ ecmFileId }) => upgradeCardApi.getFile(convertString(ecmFileId)),
    onDeleteFailure: showError,
  })

  const isPending = isUploading || isDeleting
  useEffect(() => {
    if (!isPending) resolveWaiting.current(true)
  }, [isPending])

  const choose = async (source: FileChoice['source']) => {
    const files = await chooseFiles({ source, types: ['image/*'], multiple: true })
    if (files.length === 0) return
    const unsupported = files.filter(file => !cardUpload.checkFileFormat(file))
    if (unsupported.length > 0) return showError(translate('file_format_failed'), unsupported)
    const error = cardUpload.limitError(files, documents.length, maxDocuments)
    if (error) return showError(error)
    await add(() => upload(files))
  }

  const upload = async (files: ChosenFile[]) => {
    const added: CardDocumentEntry[] = []
    const failed: ChosenFile[] = []
    for (const file of files) {
      const ecmFileId = await cardUpload.uploadFile(file, id ?? 0).catch(() => '')
      if (ecmFileId) added.push({ uri: file.uri, ecmFileId, fileType: file.type })
      else failed.push(file)
    }
    if (failed.length > 0) showError('Tải file lên không thành công: ', failed)
    return added
  }

  return {
    files: documents,
    isUploading,
    /** True while uploads or deletions are running. */
    isPending,
    /** Resolves with true once uploads and deletions have finished, or with false after an error. */
    waitForChanges: async () =>
      !isPending ||
      new Promise<boolean>(resolve => {
        resolveWaiting.current = resolve
      }),
    choose: (source: FileChoice['source']) => choose(source).catch(handleException),
    removeAt,
  }
}
