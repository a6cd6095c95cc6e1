import type { ChosenFile } from '#/platform/files/chooseFiles'
import { saveToDownloads } from '#/platform/files/download'
import { deleteCopy, getFileSize } from '#/platform/files/files'
import { encodeJpeg } from '#/platform/files/pictures'
import { AppConstants } from '#/utils/constants'

export const getSizeImage = getFileSize

type Picture = { uri: string; size: number; width?: number; height?: number }

/** A smaller JPEG copy with the picture's own width and height, or the picture itself when that fails. */
export async function resizeImage({ uri, size }: Picture): Promise<string> {
  const target = AppConstants.IMAGE_SIZE_RESIZED
  try {
    return await encodeJpeg(uri, size > 3 * target ? target / size : 0.2)
  } catch {
    return uri
  }
}

/** A chosen file ready to be sent: pictures are made smaller, everything else stays as it is. */
export async function shrinkPicture(file: ChosenFile): Promise<ChosenFile> {
  if (!AppConstants.FILE_TYPE.IMAGE.some(type => type === file.type)) return file
  const uri = await resizeImage({ uri: file.uri, size: file.size ?? 0 })
  if (uri !== file.uri) deleteCopy(file.uri)
  return { ...file, uri, size: await getSizeImage(uri) }
}

const extensions = new Map([
  ['application/pdf', 'pdf'],
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
  ['application/msword', 'doc'],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', 'docx'],
])

/** Saves a file for the user and gives its path, or nothing when that is refused or fails. */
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
