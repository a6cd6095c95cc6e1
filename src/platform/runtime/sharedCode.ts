/** Does nothing, because Android has all code in one bundle. */
export const fetchSharedCode = async () => {}
