import { type ChosenFile, chooseFiles } from '#/platform/files/chooseFiles'

/**
 * Lets the user select both photos of an identity document in one file dialog. Browsers only open one dialog
 * per click.
 */
export const photographSides = (): Promise<ChosenFile[]> => chooseFiles({ source: 'gallery', multiple: true })

// Files in the browser have no path, only a URL.
export const pathOf = (uri: string) => uri
export const uriOf = (path: string) => path
