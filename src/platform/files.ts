import { Directory, File, Paths } from 'expo-file-system'
// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android side
import { PermissionsAndroid, Platform } from 'react-native'

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size ?? 0
}

/** Deletes a copy that lies in the application's cache; whatever lies elsewhere is the user's own. */
export function deleteCopy(uri: string) {
  if (!uri.startsWith(Paths.cache.uri)) return
  try {
    new File(uri).delete()
  } catch {
    // Gone already.
  }
}

/** The first bytes of a file, at most `length`. */
export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const handle = new File(uri).open()
  try {
    return handle.readBytes(length)
  } finally {
    handle.close()
  }
}

export const downloadFolder = new Directory('file:///sdcard/Download')

/** Writes the decoded content into the download folder and gives the file's path. */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  if (!(await mayWriteDownloads())) throw new Error('No permission to write into the download folder')
  const file = downloadFolder.createFile(fileName, type)
  file.write(base64, { encoding: 'base64' })
  return file.uri
}

/** From Android 11 on, every application may add files to the download folder unasked. */
export async function mayWriteDownloads(): Promise<boolean> {
  if (Number(Platform.Version) >= 30) return true
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title: 'Storage Permission',
    message: 'App needs access to your storage to download the file.',
    buttonPositive: 'OK',
  })
  return answer === PermissionsAndroid.RESULTS.GRANTED
}
