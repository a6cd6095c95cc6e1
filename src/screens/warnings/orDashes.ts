/** Returns "---" for a missing value, and for 0 too. */
export const orDashes = (value: string | number | null | undefined) => value || '---'
