import { Paths } from 'expo-file-system'

/** The application's own fonts and pictures, which it draws from there. */
const OWN_FILES = 'ExponentAsset-'

let emptyings = 0

/** Deletes every copy that camera, pickers, viewers and the HTTP layer have made, sent or not. */
export function emptyCache() {
  emptyings += 1
  for (const entry of Paths.cache.list()) {
    try {
      if (!entry.name.startsWith(OWN_FILES)) entry.delete()
    } catch {
      // The system empties the cache as well.
    }
  }
}

/** Tells later whether the cache was emptied meanwhile: a copy that was on its way then has nobody to keep it for. */
export function watchCache() {
  const before = emptyings
  return { wasEmptied: () => emptyings !== before }
}
