import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { UploadFileHelper } from '#/api/UploadFileHelper'
import type { StoredFile } from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints

export const saleUploadFileApi = {
  /** Every file of an opening file, whatever its kind. */
  fetchListFile: (onBoardingAccountId?: number) =>
    apiClient.get<StoredFile[] | null>(MS_SALE.FILE_ONBOARDING_ACCOUNT, { onBoardingAccountId }),

  /** The first of the answered files is the one that was sent. */
  uploadFile: (form: FormData) =>
    apiClient.post<StoredFile[]>(MS_SALE.UPLOAD_GTTT, form, { timeout: 30_000 }),

  deleteFile: (docId: string, fileType: number) =>
    apiClient.delete(MS_SALE.FILE_ONBOARDING_ACCOUNT, { docId, fileType }),
}

/** Sends the files of an opening file, each under the code of its kind. */
export const saleUpload = new UploadFileHelper(
  saleUploadFileApi.uploadFile,
  (file, onBoardingAccountId: number | undefined, fileType: number) => ({
    attachmentFile: file,
    onBoardingAccountId: onBoardingAccountId ?? '',
    fileType,
  }),
)
