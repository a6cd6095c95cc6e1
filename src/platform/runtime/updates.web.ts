// These do nothing, because the browser loads the latest version of the app on each visit.
export const downloadUpdate = async (): Promise<boolean> => false
export const restartWithUpdate = async (): Promise<boolean> => false
