import { useState } from 'react'
import { handleException } from '#/api/createAppError'
import { deleteAtOnce } from '#/api/deleteAtOnce'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/chooseFiles'
import { useAppSelector } from '#/store/hooks'
import { cardUpload } from './cardUpload'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardDocumentEntry } from './upgradeCardTypes'

const mostDocuments = 20

/** The documents of the request in the wizard: each is stored as soon as it is chosen. */
export function useDocuments() {
  const { showDialog } = useDialog()
  const { id, attachments } = useAppSelector(state => state.upgradeCardSlice.saveInfo)
  const [documents, setDocuments] = useState<CardDocumentEntry[]>(() =>
    (attachments ?? []).map(({ ecmFileId }) => ({ ecmFileId })),
  )
  const [uploads, setUploads] = useState(0)
  const refuse = (reason: string, files: ChosenFile[] = []) =>
    showDialog(errorDialog(reason + files.map(({ name }) => `${name}\n`).join()))

  const choose = async (source: FileChoice['source']) => {
    const files = await chooseFiles({ source, types: ['image/*'], multiple: true })
    if (files.length === 0) return
    const strange = files.filter(file => !cardUpload.checkFileFormat(file))
    if (strange.length > 0) return refuse(translate('file_format_failed'), strange)
    const fault = cardUpload.limitFault(files, documents.length, mostDocuments)
    if (fault) return refuse(fault)
    await upload(files)
  }

  const upload = async (files: ChosenFile[]) => {
    const stored: CardDocumentEntry[] = []
    const failed: ChosenFile[] = []
    setUploads(count => count + 1)
    for (const file of files) {
      const ecmFileId = await cardUpload.uploadFile(file, id ?? 0).catch(() => undefined)
      if (ecmFileId) stored.push({ uri: file.uri, ecmFileId: String(ecmFileId), fileType: file.type })
      else failed.push(file)
    }
    setUploads(count => count - 1)
    setDocuments(now => [...now, ...stored])
    if (failed.length > 0) refuse('Tải file lên không thành công: ', failed)
  }

  const remove = (index: number) =>
    deleteAtOnce({
      entries: documents,
      index,
      change: setDocuments,
      call: ({ ecmFileId }) => upgradeCardApi.deleteFile(ecmFileId),
      onFailure: refuse,
    })

  return {
    files: documents,
    isUploading: uploads > 0,
    choose: (source: FileChoice['source']) => choose(source).catch(handleException),
    remove,
  }
}
