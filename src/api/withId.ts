/**
 * Appends an id to a path as one encoded segment. Always use this for ids, which may have been typed or
 * received in a push message. Returns undefined for an empty id, "." and "..", because these would address
 * another path.
 */
export function withId(path: string, id: number | string | null | undefined, rest = '') {
  const segment = encodeURIComponent(id ?? '')
  return /^\.{0,2}$/.test(segment) ? undefined : `${path.replace(/\/$/, '')}/${segment}${rest}`
}
