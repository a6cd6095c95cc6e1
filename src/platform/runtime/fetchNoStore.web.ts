/**
 * Use this instead of `fetch` for all of the bank's data. Otherwise, responses could stay in the browser's
 * disk cache after the session.
 */
export const fetchNoStore = (address: string, options?: RequestInit) =>
  fetch(address, { ...options, cache: 'no-store' })
