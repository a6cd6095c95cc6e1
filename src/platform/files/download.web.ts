import { fetchNoStore } from '#/platform/runtime/fetchNoStore.web'
import { isInCache, putInCache } from './cache.web'
import type { Download } from './download'
import { downloadSignal } from './downloadSignal'

/** Files downloaded since the web page was loaded, keyed by file name. */
const files = new Map<string, { address: string; url: string }>()

export const mayDownload = async () => true

export async function isDownloaded({ address, fileName }: Pick<Download, 'address' | 'fileName'>) {
  const file = files.get(fileName)
  return file?.address === address && isInCache(file.url)
}

export async function downloadFile({ address, headers, fileName, type }: Download): Promise<void> {
  const link = document.createElement('a')
  link.href = putInCache(new Blob(await load(address, headers), { type }))
  link.download = fileName
  link.click()
  files.set(fileName, { address, url: link.href })
}

async function load(address: string, headers: Record<string, string>) {
  const { signal, restart, stop } = downloadSignal()
  try {
    const answer = await fetchNoStore(address, { headers, signal })
    if (!answer.ok || !answer.body) throw new Error(`HTTP ${answer.status}`)
    const chunks: BlobPart[] = []
    const reader = answer.body.getReader()
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      chunks.push(part.value)
      restart()
    }
    return chunks
  } finally {
    stop()
  }
}

/**
 * Opens a PDF, image or text file in a new tab. Does nothing for other types, because the browser would
 * download them again. Resolves to false if the browser blocks the new tab.
 */
export async function openDownloaded({ fileName, type }: Pick<Download, 'fileName' | 'type'>) {
  const file = files.get(fileName)
  if (!file || !/^(application\/pdf|image\/|text\/plain)/.test(type)) return true
  return window.open(file.url, '_blank') !== null
}

/**
 * Saves Base64 content as a file in the browser's download folder. Returns only the file name, because
 * browsers don't reveal the path.
 */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0))
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([bytes], { type }))
  link.download = fileName
  link.click()
  URL.revokeObjectURL(link.href)
  return fileName
}
