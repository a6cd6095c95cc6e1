/** One count over all rows, each read as a whole number: 12.7 is 12, a missing one is 0. */
export function sumCounts<Name extends string>(
  rows: readonly Partial<Record<Name, number | null>>[],
  name: Name,
) {
  return rows.reduce((sum, row) => sum + Math.trunc(row[name] ?? 0), 0)
}
