import type { CoachingPlanRow } from './coachingTypes'

export type RmRow = Pick<CoachingPlanRow, 'rmCode' | 'rmLevelCode'>

/** One line of a table in which the rows of an RM at one level stand together. */
export type RmLine<Row> = { key: string; row: Row; isFirst: boolean; isLast: boolean }

/** Names the group of a row. */
export const groupOf = ({ rmCode, rmLevelCode }: RmRow) => `${rmCode}-${rmLevelCode}`

/** The rows group by group, without those groups in which no row is wanted. */
export function rmLines<Row extends RmRow>(rows: Row[], isWanted: (row: Row) => boolean): RmLine<Row>[] {
  const groups = new Map<string, Row[]>()
  for (const row of rows) {
    const group = groups.get(groupOf(row))
    if (group) group.push(row)
    else groups.set(groupOf(row), [row])
  }
  return [...groups.values()]
    .filter(group => group.some(isWanted))
    .flatMap(group =>
      group.map((row, place) => ({
        key: `${groupOf(row)} ${place}`,
        row,
        isFirst: place === 0,
        isLast: place === group.length - 1,
      })),
    )
}
