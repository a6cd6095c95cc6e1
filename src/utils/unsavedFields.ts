/** IDs of the text fields that the user has changed since the last save, each with the key of its screen. */
export const unsavedFields = new Map<string, string | undefined>()
