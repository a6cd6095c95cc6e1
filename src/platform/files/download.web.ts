import { fetchUnstored } from '#/platform/runtime/fetchNoStore.web'
import { isInCache, putInCache } from './cache.web'
import type { Download } from './download'
import { downloadSignal } from './downloadSignal'

/** What this session has downloaded, by name: a browser doesn't tell what lies in its folder. */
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
  const { signal, touch, stop } = downloadSignal()
  try {
    const answer = await fetchUnstored(address, { headers, signal })
    if (!answer.ok || !answer.body) throw new Error(`HTTP ${answer.status}`)
    const chunks: BlobPart[] = []
    const reader = answer.body.getReader()
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      chunks.push(part.value)
      touch()
    }
    return chunks
  } finally {
    stop()
  }
}

/** Shows what a browser can show in a new tab; everything else waits in the browser's download folder. */
export async function openDownloaded({ fileName, type }: Pick<Download, 'fileName' | 'type'>): Promise<void> {
  const file = files.get(fileName)
  if (file && /^(application\/pdf|image\/|text\/plain)/.test(type)) window.open(file.url, '_blank')
}

/** Downloads the decoded content as a file; the browser says where it goes, so its name stands for the path. */
export async function saveToDownloads(fileName: string, base64: string, type: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0))
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([bytes], { type }))
  link.download = fileName
  link.click()
  URL.revokeObjectURL(link.href)
  return fileName
}
