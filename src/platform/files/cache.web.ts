/** A page holds what has an address until that is revoked. */
const addresses = new Set<string>()

let emptyings = 0

/** Gives the content an address that lasts until the cache is emptied. */
export function putInCache(content: Blob): string {
  const address = URL.createObjectURL(content)
  addresses.add(address)
  return address
}

export const isInCache = (address: string) => addresses.has(address)

export function emptyCache() {
  emptyings += 1
  for (const address of addresses) URL.revokeObjectURL(address)
  addresses.clear()
}

export function watchCache() {
  const before = emptyings
  return { wasEmptied: () => emptyings !== before }
}
