import { dayjs } from '#/utils/dates'

/** Returns the date range that applies until the user changes it: the month up to `today`. */
export function defaultRange(today: Date) {
  const end = dayjs(today).startOf('day')
  return { startDate: end.subtract(1, 'month').valueOf(), endDate: end.valueOf() }
}
