import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { shrinkPicture } from '#/utils/files'
import { contractUpload } from './contractUpload'

const DEFAULT_LIMIT = 8

/** Returns functions that let the user choose PDFs and images, and prepare them for the upload. */
export function useChooseContractFiles() {
  const { showDialog } = useDialog()
  const { listCommonByCode } = useCommon()

  const choose = async (source: FileChoice['source']) => {
    const chosen = await chooseFiles({ source, types: ['application/pdf', 'image/*'], multiple: true })
    const rejected = chosen.filter(file => !contractUpload.checkFileFormat(file))
    if (rejected.length > 0) {
      const names = rejected.map(({ name }) => `${name}\n`).join()
      showDialog(errorDialog(`${translate('file_format_failed')} ${names}`))
    }
    return chosen.filter(file => !rejected.includes(file))
  }

  /** Compresses the images. If the files are too large, shows an error and returns an empty array. */
  const prepare = async (chosen: ChosenFile[]) => {
    const files = await Promise.all(chosen.map(shrinkPicture))
    const config = listCommonByCode(AppConstants.CONFIG_UPLOAD_FILE)
    const item = config?.findLast(({ code }) => code === 'LIMIT_FILE_UPLOAD')
    const limit = Number.parseInt(item?.value ?? '', 10) || DEFAULT_LIMIT
    if (contractUpload.checkFilesSize(files, limit)) return files
    const message = `Tổng các file upload vượt quá dung lượng cho phép (${limit}MB).\n Vui lòng kiểm tra lại!`
    showDialog(errorDialog(message))
    return []
  }
  return { choose, prepare }
}
