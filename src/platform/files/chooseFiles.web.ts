import { uuid } from '#/platform/runtime/random'
import { putInCache, watchCache } from './cache.web'
import type { ChosenFile, FileChoice } from './chooseFiles'

/** Lets the user select files or take a photo. Returns an empty array if the user cancels. */
export function chooseFiles({ source, types = [], multiple = false }: FileChoice): Promise<ChosenFile[]> {
  // Without a recent click or key press, the browser wouldn't open the file dialog, and the promise would
  // never settle.
  if (!navigator.userActivation.isActive) return Promise.resolve([])
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = source === 'documents' ? types.join() : 'image/*'
  if (source === 'camera') input.capture = 'environment'
  else input.multiple = multiple

  const cache = watchCache()
  return new Promise(resolve => {
    input.oncancel = () => resolve([])
    input.onchange = () => {
      // If the session ended while the file dialog was open, ignore the chosen files.
      const files = cache.wasEmptied() ? [] : Array.from(input.files ?? [])
      resolve(
        files.map(file => {
          const type = typeOf(file, source)
          return {
            id: uuid(),
            uri: putInCache(file),
            name: source === 'camera' && type === 'image/jpeg' ? `${Date.now()}.jpeg` : file.name,
            type,
            size: file.size,
          }
        }),
      )
    }
    // Safari ignores `click()` after the app has waited for a request, but still allows `showPicker()`.
    if (input.showPicker) input.showPicker()
    else input.click()
  })
}

/** Used if the browser doesn't know a file's type, which can happen on Windows. */
const typesByExtension: Record<string, string> = {
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
}

/**
 * Returns the MIME type, or "" if the file can't be used, for example a Word document as a photo. `accept`
 * doesn't prevent the user from choosing such files.
 */
function typeOf({ name, type }: File, source: FileChoice['source']) {
  const known = type || typesByExtension[name.split('.').pop()?.toLowerCase() ?? ''] || ''
  // Browsers can't show HEIC images.
  const isHeic = /hei[cf]/.test(known)
  return isHeic || (source !== 'documents' && !known.startsWith('image/')) ? '' : known
}

/** Returns a file in the form that `FormData` expects. */
export async function filePart({ uri, name, type }: ChosenFile): Promise<Blob> {
  const content = await fetch(uri)
  return new File([await content.blob()], name, { type })
}
