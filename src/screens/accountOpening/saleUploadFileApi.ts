import { apiClient } from '#/api/apiClient'
import { unusableAnswer } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing } from '#/api/readers'
import { UploadFileHelper } from '#/api/UploadFileHelper'
import { asStoredFile, type StoredId } from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints

/** The first of the answered files is the one that was sent; without its key it is not stored. */
function asSentFile(answer: unknown) {
  const [file] = asList(asStoredFile)(answer)
  if (!file?.ecmFileId) throw unusableAnswer()
  return file
}

export const saleUploadFileApi = {
  /** Every file of an opening file, whatever its kind. */
  fetchListFile: (onBoardingAccountId: StoredId) =>
    apiClient.get(MS_SALE.FILE_ONBOARDING_ACCOUNT, { onBoardingAccountId }).then(asList(asStoredFile)),

  uploadFile: (form: FormData) =>
    apiClient.post(MS_SALE.UPLOAD_GTTT, form, { timeout: 30_000 }).then(asSentFile),

  deleteFile: (docId: string, fileType: number) =>
    apiClient.delete(MS_SALE.FILE_ONBOARDING_ACCOUNT, { docId, fileType }).then(asNothing),
}

/** Sends the files of an opening file, each under the code of its kind. */
export const saleUpload = new UploadFileHelper(
  saleUploadFileApi.uploadFile,
  (file, onBoardingAccountId: StoredId, fileType: number) => ({
    attachmentFile: file,
    onBoardingAccountId: onBoardingAccountId ?? '',
    fileType,
  }),
)
