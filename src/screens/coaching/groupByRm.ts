import type { CoachingPlanRow } from './coachingTypes'

export type RmRow = Pick<CoachingPlanRow, 'rmCode' | 'rmLevelCode'>

/** A table row and its position in a group. All rows of a group have the same RM and RM level. */
export type GroupedRow<Row> = { key: string; row: Row; isFirst: boolean; isLast: boolean }

/** Returns the key of the group that a row belongs to. */
export const groupKey = ({ rmCode, rmLevelCode }: RmRow) => `${rmCode}-${rmLevelCode}`

/** Groups rows by RM and RM level. Keeps a group if `isWanted` returns true for any of its rows. */
export function groupByRm<Row extends RmRow>(
  rows: Row[],
  isWanted: (row: Row) => boolean,
): GroupedRow<Row>[] {
  const groups = new Map<string, Row[]>()
  for (const row of rows) {
    const group = groups.get(groupKey(row))
    if (group) group.push(row)
    else groups.set(groupKey(row), [row])
  }
  return [...groups.values()]
    .filter(group => group.some(isWanted))
    .flatMap(group =>
      group.map((row, index) => ({
        key: `${groupKey(row)} ${index}`,
        row,
        isFirst: index === 0,
        isLast: index === group.length - 1,
      })),
    )
}
