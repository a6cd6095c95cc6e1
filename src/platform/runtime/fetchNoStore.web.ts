/** For whatever the bank answers: the browser would keep it on its disk, past the session's end. */
export const fetchUnstored = (address: string, options?: RequestInit) =>
  fetch(address, { ...options, cache: 'no-store' })
