import { File, Paths } from 'expo-file-system'

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size ?? 0
}

/** Deletes a temporary file. Keeps files outside the app's cache folder. */
export function deleteCopy(uri: string) {
  if (!uri.startsWith(Paths.cache.uri)) return
  try {
    new File(uri).delete()
  } catch {
    // Ignore the error, because the file may already have been deleted.
  }
}

/** Reads up to `length` bytes from the start of a file. */
export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const handle = new File(uri).open()
  try {
    return handle.readBytes(length)
  } finally {
    handle.close()
  }
}
