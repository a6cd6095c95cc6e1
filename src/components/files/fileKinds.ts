import type { ImageRequireSource } from 'react-native'
import { AppImages } from '#/utils/images'

type FileKind = {
  /** MIME type. Empty if it is unknown. */
  type: string
  icon: ImageRequireSource
}

const kinds: (FileKind & { extensions: string[] })[] = [
  { extensions: ['doc', 'docx'], type: 'application/msword', icon: AppImages.IC_DOC },
  { extensions: ['xls', 'xlsx'], type: 'application/vnd.ms-excel', icon: AppImages.IC_XLS },
  { extensions: ['txt'], type: 'text/plain', icon: AppImages.IC_TXT },
  { extensions: ['pdf'], type: 'application/pdf', icon: AppImages.IC_PDF },
  { extensions: ['png', 'jpg', 'jpeg'], type: 'image/jpeg', icon: AppImages.IC_JPG },
  { extensions: ['bmp'], type: 'image/jpeg', icon: AppImages.IC_BMP },
  { extensions: ['zip', 'rar'], type: 'application/zip', icon: AppImages.IC_ZIP },
  { extensions: ['apk'], type: 'application/vnd.android.package-archive', icon: AppImages.IC_APK },
  { extensions: ['ipa'], type: '', icon: AppImages.IC_IPA },
]

/**
 * Returns the MIME type and icon for a file name. The extension must be in lower case: "a.PDF" gets the
 * default icon.
 */
export function kindOfFile(name: string): FileKind {
  const extension = name.split('.').slice(1).pop() ?? ''
  const kind = kinds.find(({ extensions }) => extensions.includes(extension))
  return kind ?? { type: '', icon: AppImages.IC_DEFAULT_FILE }
}

/** Whether the file is an application package (APK or IPA). */
export const isApplication = (name: string) => /\.(apk|ipa)$/i.test(name)

/** Whether the file is an app (APK or IPA) or an archive. "a.zip" is recognised, but "a.ZIP" isn't. */
export const isArchiveOrApplication = (name: string) => /\.(zip|rar)$/.test(name) || isApplication(name)

/** Decodes a file name. Tablets upload percent-encoded names, and the server returns them unchanged. */
export function decodeFileName(stored: string): string {
  try {
    const name = decodeURIComponent(stored)
    // Browsers upload names as they are, so a name such as "giảm 20%20.pdf" isn't encoded.
    return encodeURIComponent(name) === stored ? name : stored
  } catch {
    return stored
  }
}
