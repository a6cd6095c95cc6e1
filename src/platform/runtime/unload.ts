/** Not needed on Android, where there is no browser page to close or reload. */
export function useConfirmUnload(_isUnsaved: boolean) {}
