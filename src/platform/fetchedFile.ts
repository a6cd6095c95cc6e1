import { File, Paths } from 'expo-file-system'
import { uuid } from './random'

type Headers = Record<string, string>

/** Fetches a file for a view of the application and gives its address on the device, until it is dropped. */
export async function fetchFile(address: string, headers: Headers, _type: string): Promise<string> {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, uuid()), { headers })
  return file.uri
}

export function dropFile(uri: string) {
  new File(uri).delete()
}
