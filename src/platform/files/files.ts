import { File, Paths } from 'expo-file-system'

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size ?? 0
}

/** Deletes a copy that lies in the application's cache; whatever lies elsewhere is the user's own. */
export function deleteCopy(uri: string) {
  if (!uri.startsWith(Paths.cache.uri)) return
  try {
    new File(uri).delete()
  } catch {
    // Gone already.
  }
}

/** The first bytes of a file, at most `length`. */
export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const handle = new File(uri).open()
  try {
    return handle.readBytes(length)
  } finally {
    handle.close()
  }
}
