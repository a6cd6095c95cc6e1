import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { translate } from '#/i18n/translate'
import { chooseFiles, type FileChoice } from '#/platform/files/chooseFiles'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { shrinkPicture } from '#/utils/files'
import { contractUpload } from './contractUpload'

const DEFAULT_LIMIT = 8

/** Lets the user choose files for a contract, and answers with those that may be sent. */
export function useContractChoice() {
  const { showDialog } = useDialog()
  const { listCommonByCode } = useCommon()

  return async (source: FileChoice['source']) => {
    const chosen = await chooseFiles({ source, types: ['application/pdf', 'image/*'], multiple: true })
    const refused = chosen.filter(file => !contractUpload.checkFileFormat(file))
    if (refused.length > 0) {
      const names = refused.map(({ name }) => `${name}\n`).join()
      showDialog(errorDialog(`${translate('file_format_failed')} ${names}`))
    }
    const files = await Promise.all(chosen.filter(file => !refused.includes(file)).map(shrinkPicture))

    const config = listCommonByCode(AppConstants.CONFIG_UPLOAD_FILE)
    const item = config?.findLast(({ code }) => code === 'LIMIT_FILE_UPLOAD')
    const limit = Number.parseInt(item?.value ?? '', 10) || DEFAULT_LIMIT
    if (contractUpload.checkFilesSize(files, limit)) return files
    const message = `Tổng các file upload vượt quá dung lượng cho phép (${limit}MB).\n Vui lòng kiểm tra lại!`
    showDialog(errorDialog(message))
    return []
  }
}
