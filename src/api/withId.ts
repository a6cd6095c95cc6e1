/**
 * A path that ends in an id, which may have been typed or come with a push message. Dots alone would lead out of
 * the path: they, and an empty id, are asked for as 0, which is none.
 */
export const withId = (path: string, id: number | string) =>
  `${path}/${/^\.{0,2}$/.test(`${id}`) ? 0 : encodeURIComponent(id)}`
