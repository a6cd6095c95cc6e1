/**
 * A path with a code as one segment of it, the one way to put it there: it may have been typed, or come with a push
 * message. Dots alone would lead out of the path; for them, and for an empty code, there is no path.
 */
export function withId(path: string, id: number | string | null | undefined, rest = '') {
  const segment = encodeURIComponent(id ?? '')
  return /^\.{0,2}$/.test(segment) ? undefined : `${path.replace(/\/$/, '')}/${segment}${rest}`
}
