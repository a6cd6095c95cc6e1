import dayjs from 'dayjs'

/**
 * Formats a date and time as "2026-12-21T09:12:40Z". The bank's calendar, to-do and campaign services use
 * this format.
 */
export const formatDateTime = (date: dayjs.ConfigType) => `${dayjs(date).toISOString().slice(0, 19)}Z`

/** Returns the date in Vietnam at the given time, as "YYYY-MM-DD". */
export const dayInVietnam = (date: dayjs.ConfigType) => dayjs(date).add(7, 'hour').toISOString().slice(0, 10)

/** For example, `daysFromToday(1, '14:00')` returns tomorrow at 14:00 in Vietnam. */
export const daysFromToday = (days: number, time: string) =>
  formatDateTime(`${dayjs(dayInVietnam(dayjs())).add(days, 'day').format('YYYY-MM-DD')}T${time}:00+07:00`)
