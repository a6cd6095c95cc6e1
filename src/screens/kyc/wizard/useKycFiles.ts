/*
 * Connects the general document list to the KYC server calls. An entry is identified by its
 * `fileId`, which is also what deleting and loading send, while the entries themselves stay with
 * the caller, in `stored` and `change`.
 */
import { type ChangeList, useDocumentList } from '#/api/useDocumentList'
import { translate } from '#/i18n/translate'
import { motion } from '#/theme/tokens'
import { kycApi } from '../kycApi'
import type { KycFileEntry } from '../kycTypes'
import { showErrorToast } from '../showErrorToast'

/** Uploads and deletes documents of a KYC record. */
export const useKycFiles = (stored: KycFileEntry[], change: ChangeList<KycFileEntry>) =>
  useDocumentList({
    stored,
    change,
    idOf: ({ fileId }) => fileId,
    deleteFile: ({ fileId }) => kycApi.deleteFile(fileId),
    getFile: ({ fileId }) => kycApi.getFile(fileId),
    onDeleteFailure: () => showErrorToast(translate('kyc_title_file_delete_error'), motion.toastShort),
  })
