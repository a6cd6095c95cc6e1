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
        files.map(file => ({
          id: uuid(),
          uri: putInCache(file),
          name: source === 'camera' ? `${Date.now()}.jpeg` : file.name,
          type: file.type,
          size: file.size,
        })),
      )
    }
    input.click()
  })
}

/** Returns a file in the form that `FormData` expects. */
export async function filePart({ uri, name, type }: ChosenFile): Promise<Blob> {
  const content = await fetch(uri)
  return new File([await content.blob()], name, { type })
}
