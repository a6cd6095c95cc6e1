type Timed = { RMAN_TIME?: number | string | null }
type OfCustomer = Timed & { CST_CODE?: string }

/** Sorts rows by the time left until the deadline, shortest time first. */
export const sortByTime = <Row extends Timed>(rows: Row[]) =>
  rows.map(withNumericTime).sort((a, b) => compare(sortKey(a.RMAN_TIME), sortKey(b.RMAN_TIME)))

/** Sorts rows by customer code, then by the time left until the deadline. */
export const sortByCustomer = <Row extends OfCustomer>(rows: Row[]) =>
  sortByTime(rows).sort((a, b) => compare(a.CST_CODE || LAST, b.CST_CODE || LAST))

/** Converts the time left until the deadline to a number, because the server may send it as a string. */
const withNumericTime = <Row extends Timed>(row: Row) => ({ ...row, RMAN_TIME: Number(row.RMAN_TIME) })

const sortKey = (time: number) => (Number.isNaN(time) ? Number.POSITIVE_INFINITY : time)

const LAST = '\uffff'

/** Compares two numbers, or two texts by their character codes. */
function compare<Value extends number | string>(a: Value, b: Value) {
  if (a === b) return 0
  return a < b ? -1 : 1
}
