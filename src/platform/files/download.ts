import { File } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import BlobUtil from 'react-native-blob-util'
import { storage } from '#/platform/device/storage'
import { uuid } from '#/platform/runtime/random'
import { isFolderAccessible, mayWriteDownloads, pathInFolder, toFileName } from './downloadFolder'
import { downloadSignal } from './downloadSignal'

export type Download = { address: string; headers: Record<string, string>; fileName: string; type: string }

/** The URL that a file was downloaded from, and the location where it was saved. */
type Receipt = { address: string; place: string }

const FLAG_GRANT_READ_URI_PERMISSION = 1

const receiptKey = (fileName: string) => `DOWNLOAD_${fileName}`

async function receiptOf(fileName: string): Promise<Receipt | undefined> {
  const text = await storage.getItem(receiptKey(fileName))
  return text === null ? undefined : JSON.parse(text)
}

export const mayDownload = mayWriteDownloads

/** Whether the file is already in the download folder. */
export async function isDownloaded({ address, fileName }: Pick<Download, 'address' | 'fileName'>) {
  const receipt = await receiptOf(fileName)
  if (receipt && receipt.address !== address) return false
  if (isFolderAccessible) return BlobUtil.fs.exists(pathInFolder(fileName))
  return receipt !== undefined && new File(receipt.place).exists
}

/** Downloads a file with Android's download manager. */
export async function downloadFile({ address, headers, fileName, type }: Download): Promise<void> {
  const path = isFolderAccessible ? pathInFolder(fileName) : undefined
  // Delete an old file with this name. Otherwise, the download manager would rename the new file, and the app
  // would open the old one.
  if (path && (await BlobUtil.fs.exists(path))) await BlobUtil.fs.unlink(path)
  const task = BlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      title: toFileName(fileName),
      description: 'downloading file...',
      ...(type && { mime: type }),
      ...(path ? { path } : { storeInDownloads: true }),
    },
  }).fetch('GET', address, headers)

  const { signal, restart, stop } = downloadSignal()
  signal.addEventListener('abort', () => task.cancel())
  let arrived = 0
  // Progress is also reported while no data arrives, so check whether the number of bytes has grown.
  task.progress(bytes => {
    if (bytes > arrived) restart()
    arrived = bytes
  })
  const answer = await task.finally(stop)
  const receipt: Receipt = { address, place: answer.path() }
  await storage.setItem(receiptKey(fileName), JSON.stringify(receipt))
}

/** Opens a downloaded file with another app. Resolves to false if a browser blocks that. */
export async function openDownloaded({ fileName, type }: Pick<Download, 'fileName' | 'type'>) {
  if (isFolderAccessible) {
    await BlobUtil.android.actionViewIntent(pathInFolder(fileName), type)
    return true
  }
  await startActivityAsync('android.intent.action.VIEW', {
    data: (await receiptOf(fileName))?.place,
    flags: FLAG_GRANT_READ_URI_PERMISSION,
    type: type || undefined,
  })
  return true
}

/** Decodes Base64 content, saves it to the download folder and returns its location. */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  if (!(await mayWriteDownloads())) throw new Error('No permission to write into the download folder')
  const path = isFolderAccessible ? pathInFolder(fileName) : `${BlobUtil.fs.dirs.CacheDir}/${uuid()}`
  await BlobUtil.fs.writeFile(path, base64, 'base64')
  if (isFolderAccessible) return path
  try {
    const entry = { name: toFileName(fileName), parentFolder: '', mimeType: type }
    return await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path)
  } finally {
    await BlobUtil.fs.unlink(path)
  }
}
