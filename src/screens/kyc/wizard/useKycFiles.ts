import { type ChangeList, useDocumentList } from '#/api/useDocumentList'
import { translate } from '#/i18n/translate'
import { motion } from '#/theme/tokens'
import { kycApi } from '../kycApi'
import type { KycFileEntry } from '../kycTypes'
import { tellError } from '../showErrorToast'

/** One of the declaration's lists of documents. */
export const useKycFiles = (stored: KycFileEntry[], change: ChangeList<KycFileEntry>) =>
  useDocumentList({
    stored,
    change,
    idOf: ({ fileId }) => fileId,
    deleteFile: ({ fileId }) => kycApi.deleteFile(fileId),
    getFile: ({ fileId }) => kycApi.getFile(fileId),
    onDeleteFailure: () => tellError(translate('kyc_title_file_delete_error'), motion.toastShort),
  })
