/** A figure of 0 counts as missing, too. */
export const orDashes = (value: string | number | null | undefined) => value || '---'
