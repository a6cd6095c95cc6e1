import { fetchUnstored } from '#/platform/runtime/fetchNoStore.web'
import { putInCache } from './cache.web'

type Headers = Record<string, string>

/** Fetches a file for a view of the application and gives its address in the cache. */
export async function fetchFile(address: string, headers: Headers, type: string): Promise<string> {
  const answer = await fetchUnstored(address, { headers })
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  return putInCache(new Blob([await answer.arrayBuffer()], { type }))
}
