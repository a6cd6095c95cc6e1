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

const mostDocuments = 20

/** The documents of the request in the wizard: each is stored as soon as it is chosen. */
export function useDocuments() {
  const { showDialog } = useDialog()
  const { id, attachments } = useAppSelector(state => state.upgradeCardSlice.saveInfo)
  const [stored, change] = useState<CardDocumentEntry[]>(() =>
    (attachments ?? []).map(({ ecmFileId }) => ({ ecmFileId })),
  )
  /** Answers whoever waits for the uploads and deletions under way. */
  const answer = useRef((_areStored: boolean) => {})
  const refuse = (reason: string, files: ChosenFile[] = []) => {
    answer.current(false)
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
    onDeleteFailure: refuse,
  })

  const isPending = isUploading || isDeleting
  useEffect(() => {
    if (!isPending) answer.current(true)
  }, [isPending])

  const choose = async (source: FileChoice['source']) => {
    const files = await chooseFiles({ source, types: ['image/*'], multiple: true })
    if (files.length === 0) return
    const strange = files.filter(file => !cardUpload.checkFileFormat(file))
    if (strange.length > 0) return refuse(translate('file_format_failed'), strange)
    const fault = cardUpload.limitFault(files, documents.length, mostDocuments)
    if (fault) return refuse(fault)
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
    if (failed.length > 0) refuse('Tải file lên không thành công: ', failed)
    return added
  }

  return {
    files: documents,
    isUploading,
    /** Whether the server has yet to follow what shows. */
    isPending,
    /** Ends when it has, or with false as the user is told what has gone wrong. */
    settled: async () =>
      !isPending ||
      new Promise<boolean>(resolve => {
        answer.current = resolve
      }),
    choose: (source: FileChoice['source']) => choose(source).catch(handleException),
    removeAt,
  }
}
