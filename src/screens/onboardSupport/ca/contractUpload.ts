import { UploadFileHelper } from '#/api/UploadFileHelper'
import { onboardSupportApi } from '../onboardSupportApi'
import type { RequestId } from '../onboardSupportTypes'

/** Sends the signed documents of a contract, each under the code of its kind. */
export const contractUpload = new UploadFileHelper(
  onboardSupportApi.uploadCAFile,
  (file, requestId: RequestId, fileTypeValue: number) => ({ requestId, file, fileTypeValue }),
)
