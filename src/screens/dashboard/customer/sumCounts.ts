/**
 * Adds up one numeric field; an empty list gives 0.
 */
export function sumCounts<Name extends string>(rows: readonly Record<Name, number>[], name: Name) {
  return rows.reduce((sum, row) => sum + row[name], 0)
}
