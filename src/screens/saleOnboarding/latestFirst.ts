/** Orders records by their codes, read as text, from the last to the first; one without a code leads. */
export function latestFirst<Row>(rows: Row[], codeOf: (row: Row) => string) {
  const rank = (row: Row) => codeOf(row) || '\uffff'
  return [...rows].sort((a, b) => (rank(a) < rank(b) ? 1 : rank(a) > rank(b) ? -1 : 0))
}
