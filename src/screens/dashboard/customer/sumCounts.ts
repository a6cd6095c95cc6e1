/** One count over all rows, each read as a whole number: "12" and 12.7 are 12, a missing one is 0. */
export function sumCounts<Name extends string>(
  rows: readonly Partial<Record<Name, number | string | null>>[],
  name: Name,
) {
  return rows.reduce((sum, row) => sum + (Number.parseInt(String(row[name]), 10) || 0), 0)
}
