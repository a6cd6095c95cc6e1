/** IDs of the text fields that the user has changed since the last save. */
export const unsavedFields = new Set<string>()
