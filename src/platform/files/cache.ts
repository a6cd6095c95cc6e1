import { Paths } from 'expo-file-system'

/** File name prefix of the app's own fonts and images, which Expo keeps in the cache folder. */
const OWN_FILES = 'ExponentAsset-'

let clearCount = 0

/** Deletes all temporary files of the camera, the pickers, the viewers and HTTP requests. */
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
 * Call this before creating a temporary file. If `wasEmptied` returns true afterwards, the cache has been
 * cleared in the meantime, so the new file must be deleted as well.
 */
export function watchCache() {
  const before = clearCount
  return { wasEmptied: () => clearCount !== before }
}
