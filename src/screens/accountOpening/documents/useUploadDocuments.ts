import { useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { shrinkPicture } from '#/utils/files'
import { saleUpload } from '../saleUploadFileApi'
import { pushFileLocal, uploadDocument } from '../saleUploadFileSlice'
import type { DocumentCard } from './documentCards'

/** Milliseconds that the loading spinner stays visible after an upload. */
const STORE_DELAY = 5000

/** Lets the user choose or photograph documents of one kind, and uploads them in parallel. */
export function useUploadDocuments({ kind, types }: DocumentCard) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const onBoardingAccountId = useAppSelector(state => state.saleFlowState.account.id)
  const isSignedByHand = useAppSelector(state => state.saleUploadFileState.signedType === 'freshly_signed')
  const [isUploading, setIsUploading] = useState(false)

  const choose = async (source: FileChoice['source']) => {
    // If the file picker or the camera fails, this counts as choosing no file.
    const chosen = await chooseFiles({ source, types: [...types], multiple: true }).catch(() => [])
    const rejected = chosen.filter(file => !saleUpload.checkFileFormat(file))
    if (rejected.length > 0) {
      const names = rejected.map(({ name }) => `${name}\n`).join()
      showDialog(errorDialog(translate('file_format_failed') + names))
    }
    const accepted = chosen.filter(file => !rejected.includes(file))
    // Compressing photos can take seconds, so it counts as part of the upload.
    setIsUploading(accepted.length > 0)
    const files = isSignedByHand ? await Promise.all(accepted.map(shrinkPicture)) : accepted
    const isTooLarge = source === 'documents' && !saleUpload.checkFilesSize(isSignedByHand ? files : chosen)
    if (files.length > 0 && !isTooLarge) await store(files)
    setIsUploading(false)
    if (isTooLarge) showDialog(errorDialog(translate('file_size_too_large')))
  }

  const store = async (files: ChosenFile[]) => {
    dispatch(pushFileLocal({ fileType: kind, files }))
    try {
      const uploads = files.map(file =>
        dispatch(uploadDocument({ file, onBoardingAccountId, fileType: kind })).unwrap(),
      )
      await Promise.all(uploads)
      await new Promise(resolve => setTimeout(resolve, STORE_DELAY))
    } catch {
      // No dialog is needed, because a file that fails to upload shows its own error and a retry button.
    }
  }

  return { isUploading, choose }
}
