/** Nothing unloads a screen here but the user's own way back. */
export function useUnloadQuestion(_isUnsaved: boolean) {}
