import { UploadFileHelper } from '#/api/UploadFileHelper'
import { upgradeCardApi } from './upgradeCardApi'

/** Sends the documents of a request. */
export const cardUpload = new UploadFileHelper(
  upgradeCardApi.uploadFile,
  (file, requestId: string | number) => ({ requestId, file }),
)
