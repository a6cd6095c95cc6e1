// Not needed: the browser loads the latest version on each visit.
export const checkForUpdate = async (): Promise<boolean> => false
export const installUpdate = async (): Promise<boolean> => false
