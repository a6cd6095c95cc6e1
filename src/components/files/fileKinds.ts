import type { ImageRequireSource } from 'react-native'
import { AppImages } from '#/utils/images'

type FileKind = {
  /** Empty where the device has to find out by itself. */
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

/** What the extension of a file's name tells; one in capitals is not known. */
export function kindOfFile(name: string): FileKind {
  const extension = name.split('.').slice(1).pop() ?? ''
  const kind = kinds.find(({ extensions }) => extensions.includes(extension))
  return kind ?? { type: '', icon: AppImages.IC_DEFAULT_FILE }
}

/** The device's installer would take it, in capitals too. */
export const isApplication = (name: string) => /\.(apk|ipa)$/i.test(name)

/** Archives and applications are not opened unasked. */
export const isPackage = (name: string) => /\.(zip|rar)$/.test(name) || isApplication(name)

/** The tablet sends a file's name percent-encoded, and the server gives it back so. */
export function readableName(stored: string): string {
  try {
    return decodeURIComponent(stored)
  } catch {
    return stored
  }
}
