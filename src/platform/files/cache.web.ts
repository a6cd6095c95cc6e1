/** URLs of the cached files. The browser keeps a file in memory until its URL is revoked. */
const addresses = new Set<string>()

let clearCount = 0

/** Returns a URL for the content. It stays valid until `emptyCache` or `deleteCopy` revokes it. */
export function putInCache(content: Blob): string {
  const address = URL.createObjectURL(content)
  addresses.add(address)
  return address
}

export const isInCache = (address: string) => addresses.has(address)

export function emptyCache() {
  clearCount += 1
  for (const address of addresses) URL.revokeObjectURL(address)
  addresses.clear()
}

export function watchCache() {
  const before = clearCount
  return { wasEmptied: () => clearCount !== before }
}
