/*
 * Uploads a KYC document and turns the server's answer into the entry that a record keeps. The
 * result is a list, which stays empty if the answer has no `fileId`.
 */
import { UploadFileHelper } from '#/api/UploadFileHelper'
import type { ChosenFile } from '#/platform/files/chooseFiles'
import { encodeJpeg } from '#/platform/files/pictures'
import { getSizeImage } from '#/utils/files'
import { kycApi } from '../kycApi'
import type { KycFileEntry } from '../kycTypes'

export const kycUpload = new UploadFileHelper(kycApi.uploadFileToServer, (file, fileType: number) => ({
  file,
  fileId: '',
  fileType,
}))

export const PDF = 'application/pdf'

const MAX_IMAGE_BYTES = 2_000_000

/** Uploads a document. Large JPEG and PNG images are compressed first. */
export async function uploadKycFile(file: ChosenFile, kycFileType: number): Promise<KycFileEntry[]> {
  const { uri: path, name: fileName, type: fileType } = file
  // Only the upload uses the compressed picture. The entry keeps the original `uri` as its `path`.
  const { fileId } = await kycUpload.uploadFile({ ...file, uri: await compressedUri(file) }, kycFileType)
  return fileId ? [{ path, fileName, fileType, kycFileType, isPdf: fileType === PDF, fileId }] : []
}

async function compressedUri({ uri, type, size }: ChosenFile) {
  if (!/jpe?g|png/i.test(type)) return uri
  // Compression is optional, so if measuring or encoding fails, the original is uploaded. The
  // `await` before `encodeJpeg` is needed for its rejection to be caught here.
  try {
    return (size ?? (await getSizeImage(uri))) > MAX_IMAGE_BYTES ? await encodeJpeg(uri, 0.7) : uri
  } catch {
    return uri
  }
}
