import { File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { downloadSignal } from './downloadSignal'
import { downloadFolder, mayWriteDownloads } from './files'
import { storage } from './storage'

export type Download = { address: string; headers: Record<string, string>; fileName: string; type: string }

const FLAG_GRANT_READ_URI_PERMISSION = 1

/** Which address a file in the download folder came from: the server may use a name again. */
const sourceKey = (fileName: string) => `DOWNLOAD_${fileName}`

export const mayDownload = mayWriteDownloads

/** A file of the same name counts as well, unless it is known to have come from another address. */
export async function isDownloaded({ address, fileName }: Pick<Download, 'address' | 'fileName'>) {
  const source = await storage.getItem(sourceKey(fileName))
  return new File(downloadFolder, fileName).exists && (source === null || source === address)
}

/** Puts a file into the download folder once all of it has arrived. */
export async function downloadFile({ address, headers, fileName }: Download): Promise<void> {
  const { signal, touch, stop } = downloadSignal()
  const arriving = new File(Paths.cache, fileName)
  try {
    await File.downloadFileAsync(address, arriving, { headers, idempotent: true, onProgress: touch, signal })
  } finally {
    stop()
  }
  await arriving.move(downloadFolder, { overwrite: true })
  await storage.setItem(sourceKey(fileName), address)
}

/** Hands a file of the download folder to another application, which may only read what lies in the cache. */
export async function openDownloaded({ fileName, type }: Pick<Download, 'fileName' | 'type'>): Promise<void> {
  await new File(downloadFolder, fileName).copy(Paths.cache, { overwrite: true })
  await startActivityAsync('android.intent.action.VIEW', {
    data: new File(Paths.cache, fileName).contentUri,
    flags: FLAG_GRANT_READ_URI_PERMISSION,
    type: type || undefined,
  })
}
