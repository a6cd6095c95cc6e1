import { UploadFileHelper } from '#/api/UploadFileHelper'
import { zoriLendingFormApi } from './zoriLendingFormApi'

/** Sends the evidence of an opportunity. */
export const evidenceUpload = new UploadFileHelper(zoriLendingFormApi.uploadFile, (file, code: string) => ({
  code,
  file,
}))
