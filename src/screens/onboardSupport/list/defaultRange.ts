import { dayjs } from '#/utils/dates'

/** Returns the dates that the list shows until the user changes them: the month up to `today`. */
export function defaultRange(today: Date) {
  const end = dayjs(today).startOf('day')
  return { startDate: end.subtract(1, 'month').valueOf(), endDate: end.valueOf() }
}
