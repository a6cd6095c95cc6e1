import { fetchNoStore } from '#/platform/runtime/fetchNoStore.web'
import { putInCache } from './cache.web'

type Headers = Record<string, string>

/** Downloads a file into the browser's memory and returns a `blob:` URL for it. */
export async function fetchFile(address: string, headers: Headers, type: string): Promise<string> {
  const answer = await fetchNoStore(address, { headers })
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return putInCache(new Blob([await answer.arrayBuffer()], { type }))
}
