// These do nothing, because the browser loads the latest version of the app on each visit.
export const checkForUpdate = async (): Promise<boolean> => false
export const installUpdate = async (): Promise<boolean> => false
