/*
 * Loads, uploads and deletes the files of an account-opening request. For an upload, `saleUpload`
 * combines the file, the request's id and the file type into a form, which `uploadFile` then
 * posts.
 */
import { apiClient } from '#/api/apiClient'
import { invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import { asList, asNothing } from '#/api/readers'
import { UploadFileHelper } from '#/api/UploadFileHelper'
import { asStoredFile, type StoredId } from './saleFlowTypes'

const { MS_SALE } = ApiEndpoints

/** Returns the uploaded file, or throws if the server hasn't stored the file. */
function asSentFile(answer: unknown) {
  const [file] = asList(asStoredFile)(answer)
  // The server answers with a list, of which only the first entry counts. An empty list or an
  // empty `ecmFileId` is an error, so the upload is handled as failed although the request itself
  // succeeded.
  if (!file?.ecmFileId) throw invalidResponseError()
  return file
}

export const saleUploadFileApi = {
  /** Loads the files of an account-opening request. */
  fetchListFile: (onBoardingAccountId: StoredId) =>
    apiClient.get(MS_SALE.FILE_ONBOARDING_ACCOUNT, { onBoardingAccountId }).then(asList(asStoredFile)),

  uploadFile: (form: FormData) =>
    apiClient.post(MS_SALE.UPLOAD_GTTT, form, { timeout: 30_000 }).then(asSentFile),

  deleteFile: (docId: string, fileType: number) =>
    apiClient.delete(MS_SALE.FILE_ONBOARDING_ACCOUNT, { docId, fileType }).then(asNothing),
}

export const saleUpload = new UploadFileHelper(
  saleUploadFileApi.uploadFile,
  (file, onBoardingAccountId: StoredId, fileType: number) => ({
    attachmentFile: file,
    onBoardingAccountId: onBoardingAccountId ?? '',
    fileType,
  }),
)
