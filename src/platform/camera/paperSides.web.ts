import { type ChosenFile, chooseFiles } from '#/platform/files/chooseFiles'

/** A browser opens its file dialog only once for a click: front and back are chosen together. */
export const photographSides = (): Promise<ChosenFile[]> => chooseFiles({ source: 'gallery', multiple: true })

// What lies in the browser has no path of its own.
export const pathOf = (uri: string) => uri
export const uriOf = (path: string) => path
