import { type ChosenFile, chooseFiles } from '#/platform/files/chooseFiles'

/** Photographs front and back, one after the other; whoever gives up one of them has none. */
export async function photographSides(): Promise<ChosenFile[]> {
  const [front] = await chooseFiles({ source: 'camera' })
  const [back] = front ? await chooseFiles({ source: 'camera' }) : []
  return front && back ? [front, back] : []
}

const SCHEME = 'file://'

export const pathOf = (uri: string) => uri.replace(SCHEME, '')
export const uriOf = (path: string) => SCHEME + path
