// Each visit loads the newest page.
export const checkForUpdate = async (): Promise<boolean> => false
export const installUpdate = async (): Promise<boolean> => false
