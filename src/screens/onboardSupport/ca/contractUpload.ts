import { UploadFileHelper } from '#/api/UploadFileHelper'
import { onboardSupportApi } from '../onboardSupportApi'
import type { RequestId } from '../onboardSupportTypes'

/** Uploads the files of contract documents. `fileTypeValue` is the code of the document type. */
export const contractUpload = new UploadFileHelper(
  onboardSupportApi.uploadCAFile,
  (file, requestId: RequestId, fileTypeValue: number) => ({ requestId, file, fileTypeValue }),
)
