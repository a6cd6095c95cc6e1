import { UploadFileHelper } from '#/api/UploadFileHelper'
import { zoriLendingFormApi } from './zoriLendingFormApi'

/** Uploads evidence files. `code` is the code of the opportunity. */
export const evidenceUpload = new UploadFileHelper(zoriLendingFormApi.uploadFile, (file, code: string) => ({
  code,
  file,
}))
