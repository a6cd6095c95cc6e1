/*
 * Leads from choosing documents to uploading them, with a busy flag for the whole batch. `choose`
 * first makes sure that the group has room, then opens the source, checks what came back and
 * starts the uploads side by side. A refused choice ends in a dialog before anything is uploaded,
 * whereas a failed upload shows a toast and leaves the other files alone.
 */
import { useState } from 'react'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { translate } from '#/i18n/translate'
import { type ChosenFile, chooseFiles, type FileChoice } from '#/platform/chooseFiles'
import { motion } from '#/theme/tokens'
import type { KycFileEntry } from '../kycTypes'
import { tellError } from '../tellError'
import type { FileGroup } from './fileGroups'
import { kycUpload, uploadKycFile } from './uploadKycFile'

const PDF = 'application/pdf'

/** Lets the user choose documents of a group that holds `count`, and stores each of them by itself. */
export function useKycUpload(
  { type, limit }: FileGroup,
  count: number,
  onStored: (file: KycFileEntry) => void,
) {
  const { showDialog } = useDialog()
  const [isUploading, setIsUploading] = useState(false)
  const refuse = (key: string) => showDialog(errorDialog(translate(key)))

  // The rejection is handled here, per file, so a failed upload still counts as finished for the
  // `Promise.all` in `choose`.
  const store = ({ uri: path, type: fileType, ...file }: ChosenFile, fileName: string) =>
    uploadKycFile({ ...file, uri: path, name: fileName, type: fileType }, type).then(
      answer => {
        const fileId = answer?.fileId
        if (fileId) onStored({ path, fileName, fileType, kycFileType: type, isPdf: fileType === PDF, fileId })
      },
      () => tellError(translate('kyc_upload_error'), motion.toastShort),
    )

  const choose = async (source: FileChoice['source']) => {
    // A group with a limit of 5 that holds 3 has 2 places left. Several files at once are possible
    // only from the gallery, and only if more than one place is left.
    const left = limit - count
    if (left <= 0) return refuse('kyc_upload_max_quantity')
    const multiple = source === 'gallery' && left > 1
    // Whoever closes the camera or the gallery, or can't open them, has chosen nothing.
    const files = await chooseFiles({ source, types: [PDF], multiple, limit: left }).catch(() => [])
    if (files.length > left) return refuse('kyc_upload_max_quantity')
    if (source === 'documents') {
      if (!kycUpload.checkFilesSize(files, 5)) return refuse('kyc_upload_max_size')
      if (files.some(file => file.type !== PDF)) return refuse('file_format_failed')
    }
    if (files.length === 0) return
    const extension = source === 'documents' ? 'pdf' : 'jpeg'
    const now = Date.now()
    // Set only now, after the checks, so a refused or empty choice never shows as uploading.
    setIsUploading(true)
    await Promise.all(files.map((file, index) => store(file, `${now + index}.${extension}`)))
    setIsUploading(false)
  }

  return { isUploading, choose }
}
