import { Paths } from 'expo-file-system'

/** `emptyCache` keeps files with this name prefix, because one of them is the app's icon font. */
const OWN_FILES = 'ExponentAsset-'

let clearCount = 0

/** Deletes temporary files, such as copies of photos and documents. */
export function emptyCache() {
  clearCount += 1
  for (const entry of Paths.cache.list()) {
    try {
      if (!entry.name.startsWith(OWN_FILES)) entry.delete()
    } catch {
      // Ignore the error: Android may have deleted the file in the meantime.
    }
  }
}

/**
 * Call this before creating a temporary file. Once the file exists, call `wasEmptied`. If it returns true,
 * the cache was cleared while the file was being created, so delete the file.
 */
export function watchCache() {
  const before = clearCount
  return { wasEmptied: () => clearCount !== before }
}
