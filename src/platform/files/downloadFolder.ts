// biome-ignore lint/correctness/useReactNativePlatformComponents: this file is only used on Android
import { PermissionsAndroid, Platform } from 'react-native'
import BlobUtil from 'react-native-blob-util'

/** Up to Android 9 (API level 28), the app can access the download folder directly. */
export const isFolderAccessible = Number(Platform.Version) < 29

/**
 * Replaces characters such as "?", which are not allowed in file names. Also replaces "%" and "#", because
 * the download manager treats the path as a URL.
 */
export const toFileName = (fileName: string) => fileName.replace(/["*:<>?|%#]/g, '_')

export const pathInFolder = (fileName: string) =>
  `${BlobUtil.fs.dirs.LegacyDownloadDir}/${toFileName(fileName)}`

export async function mayWriteDownloads(): Promise<boolean> {
  if (!isFolderAccessible) return true
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title: 'Storage Permission',
    message: 'App needs access to your storage to download the file.',
    buttonPositive: 'OK',
  })
  return answer === PermissionsAndroid.RESULTS.GRANTED
}
