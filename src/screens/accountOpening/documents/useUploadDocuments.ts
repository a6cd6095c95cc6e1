import { useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { shrinkPicture } from '#/utils/files'
import { saleUpload } from '../saleUploadFileApi'
import { pushFileLocal, uploadPaper } from '../saleUploadFileSlice'
import type { PaperCard } from './documentCards'

/** The document store needs a moment before it gives out what it has just taken. */
const STORE_TIME = 5000

/** Lets the user choose or photograph papers of one kind and stores them, all at the same time. */
export function useUploadPapers({ kind, types }: PaperCard) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const onBoardingAccountId = useAppSelector(state => state.saleFlowState.account.id)
  const isFresh = useAppSelector(state => state.saleUploadFileState.signedType === 'freshly_signed')
  const [isUploading, setIsUploading] = useState(false)

  const choose = async (source: FileChoice['source']) => {
    // Whoever closes the picker or refuses the camera has chosen nothing.
    const chosen = await chooseFiles({ source, types: [...types], multiple: true }).catch(() => [])
    const refused = chosen.filter(file => !saleUpload.checkFileFormat(file))
    if (refused.length > 0) {
      const names = refused.map(({ name }) => `${name}\n`).join()
      showDialog(errorDialog(translate('file_format_failed') + names))
    }
    const accepted = chosen.filter(file => !refused.includes(file))
    const files = isFresh ? await Promise.all(accepted.map(shrinkPicture)) : accepted
    if (source === 'documents' && !saleUpload.checkFilesSize(isFresh ? files : chosen)) {
      return showDialog(errorDialog(translate('file_size_too_large')))
    }
    if (files.length > 0) await store(files)
  }

  const store = async (files: ChosenFile[]) => {
    dispatch(pushFileLocal({ fileType: kind, files }))
    setIsUploading(true)
    try {
      const uploads = files.map(file =>
        dispatch(uploadPaper({ file, onBoardingAccountId, fileType: kind })).unwrap(),
      )
      await Promise.all(uploads)
      await new Promise(resolve => setTimeout(resolve, STORE_TIME))
    } catch {
      // The paper itself tells that it could not be stored.
    }
    setIsUploading(false)
  }

  return { isUploading, choose }
}
