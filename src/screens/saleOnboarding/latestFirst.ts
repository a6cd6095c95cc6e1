/** Sorts records by code in descending order. Records without a code come first. */
export function latestFirst<Row>(rows: Row[], codeOf: (row: Row) => string) {
  const rank = (row: Row) => codeOf(row) || '\uffff'
  return [...rows].sort((a, b) => (rank(a) < rank(b) ? 1 : rank(a) > rank(b) ? -1 : 0))
}
