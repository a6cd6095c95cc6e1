/** A width in a row that wraps. A trace less than its share: Android wraps a full row at the least rounding. */
export const shareOfRow = (share: number): `${number}%` => `${100 * share - 0.001}%`
