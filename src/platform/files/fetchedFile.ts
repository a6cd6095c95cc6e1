import { File, Paths } from 'expo-file-system'
import { uuid } from '#/platform/runtime/random'

type Headers = Record<string, string>

/** Downloads a file to the cache folder and returns the URI of the local copy. */
export async function fetchFile(address: string, headers: Headers, _type: string): Promise<string> {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, uuid()), { headers })
  return file.uri
}
