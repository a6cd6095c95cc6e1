import { File, Paths } from 'expo-file-system'
import { uuid } from '#/platform/runtime/random'

type Headers = Record<string, string>

/** Fetches a file for a view of the application and gives its address in the cache. */
export async function fetchFile(address: string, headers: Headers, _type: string): Promise<string> {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, uuid()), { headers })
  return file.uri
}
