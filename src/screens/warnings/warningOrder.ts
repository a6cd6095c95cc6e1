type Timed = { RMAN_TIME?: number | string | null }
type OfCustomer = Timed & { CST_CODE?: string }

/** By the time that is left, the shortest first; rows without a time come last. */
export const sortByTime = <Row extends Timed>(rows: Row[]) =>
  rows.map(withTime).sort((a, b) => compare(placeOf(a.RMAN_TIME), placeOf(b.RMAN_TIME)))

/** By the customer's code, and those of one customer by the time that is left. */
export const sortByCustomer = <Row extends OfCustomer>(rows: Row[]) =>
  sortByTime(rows).sort((a, b) => compare(a.CST_CODE || LAST, b.CST_CODE || LAST))

/** The reports give some of the times as text. */
const withTime = <Row extends Timed>(row: Row) => ({ ...row, RMAN_TIME: Number(row.RMAN_TIME) })

const placeOf = (time: number) => (Number.isNaN(time) ? Number.POSITIVE_INFINITY : time)

const LAST = '\uffff'

/** Texts by their character codes, as the reports do. */
function compare<Value extends number | string>(a: Value, b: Value) {
  if (a === b) return 0
  return a < b ? -1 : 1
}
