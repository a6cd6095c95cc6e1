import { uuid } from '#/platform/runtime/random'
import { putInCache } from './cache.web'
import type { ChosenFile, FileChoice } from './chooseFiles'

/** What the user chooses or photographs: nothing, if he thinks better of it. */
export function chooseFiles({ source, types = [], multiple = false }: FileChoice): Promise<ChosenFile[]> {
  // Long after the last click a browser opens no file dialog, and tells nobody so.
  if (!navigator.userActivation.isActive) return Promise.resolve([])
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = source === 'documents' ? types.join() : 'image/*'
  if (source === 'camera') input.capture = 'environment'
  else input.multiple = multiple

  return new Promise(resolve => {
    input.oncancel = () => resolve([])
    input.onchange = () =>
      resolve(
        Array.from(input.files ?? [], file => ({
          id: uuid(),
          uri: putInCache(file),
          name: source === 'camera' ? `${Date.now()}.jpeg` : file.name,
          type: file.type,
          size: file.size,
        })),
      )
    input.click()
  })
}

/** A chosen file as a form takes it. */
export async function filePart({ uri, name, type }: ChosenFile): Promise<Blob> {
  const content = await fetch(uri)
  return new File([await content.blob()], name, { type })
}
