/*
 * Lets the user pick files from a source, checks them and gives them new names. A failed check
 * shows a dialog and yields an empty list, so callers get a list in these cases too.
 */
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { kycUpload, PDF } from './uploadKycFile'

/** Returns a function that lets the user choose up to `remaining` documents. */
export function useChooseKycFiles(remaining: number) {
  const { showDialog } = useDialog()
  const reject = (key: string) => {
    showDialog(errorDialog(translate(key)))
    return []
  }

  return async (source: FileChoice['source']): Promise<ChosenFile[]> => {
    if (remaining <= 0) return reject('kyc_upload_max_quantity')
    const multiple = source === 'gallery' && remaining > 1
    // If the camera or the picker fails, this counts as choosing no file.
    const files = await chooseFiles({ source, types: [PDF], multiple, limit: remaining }).catch(() => [])
    // The picker was already given the limit, but its result is counted again. Too many files
    // reject the whole choice instead of being cut to fit.
    if (files.length > remaining) return reject('kyc_upload_max_quantity')
    if (source === 'documents' && !kycUpload.checkFilesSize(files, 5)) return reject('kyc_upload_max_size')
    if (files.some(({ type }) => (source === 'documents' ? type !== PDF : !type))) {
      return reject('file_format_failed')
    }
    const extension = source === 'documents' ? 'pdf' : 'jpeg'
    const now = Date.now()
    // The files share one timestamp, so the index keeps their names apart: at 1000, two pictures
    // become 1000.jpeg and 1001.jpeg.
    return files.map((file, index) => ({ ...file, name: `${now + index}.${extension}` }))
  }
}
