// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android side
import { PermissionsAndroid, Platform } from 'react-native'
import BlobUtil from 'react-native-blob-util'

/** From Android 10 on, the system writes into the download folder for us and answers with a content address. */
export const isFolderOpen = Number(Platform.Version) < 29

/** The name that a file gets there. The download manager reads it as an address, so it bears no "%" and "#" either. */
export const storableName = (fileName: string) => fileName.replace(/["*:<>?|%#]/g, '_')

export const pathInFolder = (fileName: string) =>
  `${BlobUtil.fs.dirs.LegacyDownloadDir}/${storableName(fileName)}`

export async function mayWriteDownloads(): Promise<boolean> {
  if (!isFolderOpen) return true
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title: 'Storage Permission',
    message: 'App needs access to your storage to download the file.',
    buttonPositive: 'OK',
  })
  return answer === PermissionsAndroid.RESULTS.GRANTED
}
