/** Use this instead of `fetch` for confidential data, so that it doesn't stay in the browser's disk cache. */
export const fetchNoStore = (address: string, options?: RequestInit) =>
  fetch(address, { ...options, cache: 'no-store' })
