/**
 * Appends an encoded id to a path. Returns undefined if the id is empty, "." or "..", which would lead to
 * another path.
 */
export function withId(path: string, id: number | string | null | undefined, rest = '') {
  const segment = encodeURIComponent(id ?? '')
  return /^\.{0,2}$/.test(segment) ? undefined : `${path.replace(/\/$/, '')}/${segment}${rest}`
}
