import type { ChosenFile } from '#/platform/files/chooseFiles'
import { saveToDownloads } from '#/platform/files/download'
import { deleteCopy, getFileSize } from '#/platform/files/files'
import { encodeJpeg } from '#/platform/files/pictures'
import { AppConstants } from '#/utils/constants'

export const getSizeImage = getFileSize

type Picture = { uri: string; size: number; width?: number; height?: number }

/**
 * Reduces the file size of a picture, not its width and height. Returns the URI of a JPEG copy, or the
 * original URI if this fails.
 */
export async function resizeImage({ uri, size }: Picture): Promise<string> {
  const target = AppConstants.IMAGE_SIZE_RESIZED
  try {
    return await encodeJpeg(uri, size > 3 * target ? target / size : 0.2)
  } catch {
    return uri
  }
}

/** Compresses a picture before it is uploaded. Returns other files unchanged. */
export async function shrinkPicture(file: ChosenFile): Promise<ChosenFile> {
  if (!AppConstants.FILE_TYPE.IMAGE.some(type => type === file.type)) return file
  const uri = await resizeImage({ uri: file.uri, size: file.size ?? 0 })
  if (uri === file.uri) return file
  deleteCopy(file.uri)
  // `resizeImage` converts a PNG to a JPEG.
  const name = file.name.replace(/\.png$/i, '.jpeg')
  return { ...file, uri, name, type: 'image/jpeg', size: await getSizeImage(uri) }
}

const extensions = new Map([
  ['application/pdf', 'pdf'],
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
  ['application/msword', 'doc'],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', 'docx'],
])

/**
 * Saves a Base64 file to the download folder. Despite the function's name, the file can have any type.
 * Returns undefined if saving fails.
 */
export async function saveBase64PdfToFile(
  base64: string,
  name: string,
  type: string,
): Promise<string | undefined> {
  try {
    return await saveToDownloads(`${name}.${extensions.get(type) ?? 'bin'}`, base64, type)
  } catch {
    return undefined
  }
}
