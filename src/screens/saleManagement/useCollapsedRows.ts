import { useState } from 'react'

/** What is folded away in a table. The table keeps it, since rows that scroll out of sight are forgotten. */
export function useFolded<Row>() {
  const [folded, setFolded] = useState<Row[]>([])
  const fold = (row: Row) =>
    setFolded(folded.includes(row) ? folded.filter(other => other !== row) : [...folded, row])
  return { folded, fold }
}
