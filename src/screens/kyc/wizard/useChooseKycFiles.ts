import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { kycUpload, PDF } from './uploadKycFile'

/** Lets the user choose documents for the places that are `left`, and answers with those that may be sent. */
export function useKycChoice(left: number) {
  const { showDialog } = useDialog()
  const refuse = (key: string) => {
    showDialog(errorDialog(translate(key)))
    return []
  }

  return async (source: FileChoice['source']): Promise<ChosenFile[]> => {
    if (left <= 0) return refuse('kyc_upload_max_quantity')
    const multiple = source === 'gallery' && left > 1
    // Whoever closes the camera or the gallery, or can't open them, has chosen nothing.
    const files = await chooseFiles({ source, types: [PDF], multiple, limit: left }).catch(() => [])
    if (files.length > left) return refuse('kyc_upload_max_quantity')
    if (source === 'documents') {
      if (!kycUpload.checkFilesSize(files, 5)) return refuse('kyc_upload_max_size')
      if (files.some(file => file.type !== PDF)) return refuse('file_format_failed')
    }
    const extension = source === 'documents' ? 'pdf' : 'jpeg'
    const now = Date.now()
    return files.map((file, index) => ({ ...file, name: `${now + index}.${extension}` }))
  }
}
