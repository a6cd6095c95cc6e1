import { UploadFileHelper } from '#/api/UploadFileHelper'
import { upgradeCardApi } from './upgradeCardApi'

/** Uploads the documents of a card-linking request. */
export const cardUpload = new UploadFileHelper(
  upgradeCardApi.uploadFile,
  (file, requestId: string | number) => ({ requestId, file }),
)
