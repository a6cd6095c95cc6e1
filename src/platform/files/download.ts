import { File } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import BlobUtil from 'react-native-blob-util'
import { storage } from '#/platform/device/storage'
import { uuid } from '#/platform/runtime/random'
import { isFolderOpen, mayWriteDownloads, pathInFolder, storableName } from './downloadFolder'
import { downloadSignal } from './downloadSignal'

export type Download = { address: string; headers: Record<string, string>; fileName: string; type: string }

/** Where a download came from, for the server may use a name again, and where the system has put it. */
type Receipt = { address: string; place: string }

const FLAG_GRANT_READ_URI_PERMISSION = 1

const receiptKey = (fileName: string) => `DOWNLOAD_${fileName}`

async function receiptOf(fileName: string): Promise<Receipt | undefined> {
  const text = await storage.getItem(receiptKey(fileName))
  return text === null ? undefined : JSON.parse(text)
}

export const mayDownload = mayWriteDownloads

/** Where the folder can be read, any file of the same name counts, unless it came from another address. */
export async function isDownloaded({ address, fileName }: Pick<Download, 'address' | 'fileName'>) {
  const receipt = await receiptOf(fileName)
  if (receipt && receipt.address !== address) return false
  if (isFolderOpen) return BlobUtil.fs.exists(pathInFolder(fileName))
  return receipt !== undefined && new File(receipt.place).exists
}

/** Has the system's download manager fetch a file. It leaves nothing of one that fails or is called off. */
export async function downloadFile({ address, headers, fileName, type }: Download): Promise<void> {
  const path = isFolderOpen ? pathInFolder(fileName) : undefined
  // The manager would take another name, and the old file would be reported as the new one.
  if (path && (await BlobUtil.fs.exists(path))) await BlobUtil.fs.unlink(path)
  const task = BlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      title: storableName(fileName),
      description: 'downloading file...',
      ...(type && { mime: type }),
      ...(path ? { path } : { storeInDownloads: true }),
    },
  }).fetch('GET', address, headers)

  const { signal, touch, stop } = downloadSignal()
  signal.addEventListener('abort', () => task.cancel())
  let arrived = 0
  // It reports by the clock, also while nothing arrives.
  task.progress(bytes => {
    if (bytes > arrived) touch()
    arrived = bytes
  })
  const answer = await task.finally(stop)
  const receipt: Receipt = { address, place: answer.path() }
  await storage.setItem(receiptKey(fileName), JSON.stringify(receipt))
}

/** Lets another application read a file of the download folder where it lies. */
export async function openDownloaded({ fileName, type }: Pick<Download, 'fileName' | 'type'>): Promise<void> {
  if (isFolderOpen) {
    await BlobUtil.android.actionViewIntent(pathInFolder(fileName), type)
    return
  }
  await startActivityAsync('android.intent.action.VIEW', {
    data: (await receiptOf(fileName))?.place,
    flags: FLAG_GRANT_READ_URI_PERMISSION,
    type: type || undefined,
  })
}

/** Writes the decoded content into the download folder and tells where it lies. */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  if (!(await mayWriteDownloads())) throw new Error('No permission to write into the download folder')
  const path = isFolderOpen ? pathInFolder(fileName) : `${BlobUtil.fs.dirs.CacheDir}/${uuid()}`
  await BlobUtil.fs.writeFile(path, base64, 'base64')
  if (isFolderOpen) return path
  try {
    const entry = { name: storableName(fileName), parentFolder: '', mimeType: type }
    return await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path)
  } finally {
    await BlobUtil.fs.unlink(path)
  }
}
