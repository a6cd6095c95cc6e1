/**
 * Returns the width of an item in a wrapping row. `share` is its part of the row, such as 1/3. The result is
 * slightly smaller, because on Android the smallest rounding error would wrap the last item.
 */
export const widthInWrappingRow = (share: number): `${number}%` => `${100 * share - 0.001}%`
