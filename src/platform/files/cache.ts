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
 * Call this before creating a temporary file. If the returned `wasEmptied()` is true afterwards, delete the
 * file, because the cache has been cleared in the meantime.
 */
export function watchCache() {
  const before = clearCount
  return { wasEmptied: () => clearCount !== before }
}
