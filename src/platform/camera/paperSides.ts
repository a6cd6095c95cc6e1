import { type ChosenFile, chooseFiles } from '#/platform/files/chooseFiles'

/**
 * Photographs the front of an identity document, then the back. Returns an empty array if the user cancels
 * either photo.
 */
export async function photographSides(): Promise<ChosenFile[]> {
  const [front] = await chooseFiles({ source: 'camera' })
  const [back] = front ? await chooseFiles({ source: 'camera' }) : []
  return front && back ? [front, back] : []
}

const SCHEME = 'file://'

export const pathOf = (uri: string) => uri.replace(SCHEME, '')
export const uriOf = (path: string) => SCHEME + path
