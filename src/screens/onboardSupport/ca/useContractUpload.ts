/*
 * Lets the user pick PDFs and images, sorts out those in a refused format, shrinks the rest and
 * uploads them if their total size is within a configured limit. `choose` does the checks and
 * hands over to `store`, which uploads one file at a time and reports the results in a single
 * `onStored` call. Upload failures appear in a dialog, while errors from the steps before go to
 * `handleException`.
 */
import { useState } from 'react'
import type { AppError } from '#/api/appError'
import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/chooseFiles'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { shrinkPicture } from '#/utils/files'
import type { ContractFile, RequestId } from '../onboardSupportTypes'
import { tellFailure } from '../useStatusAction'
import { contractUpload } from './contractUpload'

/**
 * In megabytes. Applies if the configuration has no limit, or one that parses to NaN or 0.
 */
const DEFAULT_LIMIT = 8

/** Lets the user choose documents of one kind and stores them, one after the other; `onStored` gets what was stored. */
export function useContractUpload(
  id: RequestId,
  profileType: number,
  onStored: (files: ContractFile[]) => void,
) {
  const { showDialog } = useDialog()
  const { listCommonByCode } = useCommon()
  const [isUploading, setIsUploading] = useState(false)

  const choose = async (source: FileChoice['source']) => {
    const chosen = await chooseFiles({ source, types: ['application/pdf', 'image/*'], multiple: true })
    const refused = chosen.filter(file => !contractUpload.checkFileFormat(file))
    if (refused.length > 0) {
      const names = refused.map(({ name }) => `${name}\n`).join()
      showDialog(errorDialog(`${translate('file_format_failed')} ${names}`))
    }
    // A refused file doesn't hold back the others: of three files with one refused, two go on.
    // Shrinking comes before the size check, so the limit applies to the shrunk files.
    const files = await Promise.all(chosen.filter(file => !refused.includes(file)).map(shrinkPicture))
    if (files.length === 0) return

    const config = listCommonByCode(AppConstants.CONFIG_UPLOAD_FILE)
    const item = config?.findLast(({ code }) => code === 'LIMIT_FILE_UPLOAD')
    const limit = Number.parseInt(item?.value ?? '', 10) || DEFAULT_LIMIT
    if (contractUpload.checkFilesSize(files, limit)) return store(files)
    const message = `Tổng các file upload vượt quá dung lượng cho phép (${limit}MB).\n Vui lòng kiểm tra lại!`
    showDialog(errorDialog(message))
  }

  const store = async (files: ChosenFile[]) => {
    const stored: ContractFile[] = []
    const storeAll = async () => {
      for (const file of files) {
        const fileId = await contractUpload.uploadFile(file, id, profileType)
        // A file without an id is left out, and the loop goes on with the next one.
        if (fileId) stored.push({ fileId: String(fileId), fileType: file.type, uri: file.uri })
      }
    }
    // The `catch` below turns a failed upload into a dialog, so the flag is reset and the files
    // stored so far are still reported.
    setIsUploading(true)
    // What has been stored before a failure is stored.
    await storeAll().catch(({ message }: AppError) => showDialog(tellFailure(message)))
    setIsUploading(false)
    if (stored.length > 0) onStored(stored)
  }

  return { isUploading, choose: (source: FileChoice['source']) => choose(source).catch(handleException) }
}
