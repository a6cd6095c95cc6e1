import { dayjs } from '#/utils/dates'

type Time = string | number | Date | null | undefined

/** Time limit for approaching a newly assigned customer, in minutes. */
const MINUTES_TO_APPROACH = 29

const startOfMinute = (time: Time) => dayjs(time ?? null).startOf('minute')

export const approachDeadline = (assigned: Time) =>
  startOfMinute(assigned).add(MINUTES_TO_APPROACH, 'minute').valueOf()

/** Returns the minutes left to approach a customer, or NaN if a time is missing. */
const minutesLeft = (from: Time, to: Time) =>
  MINUTES_TO_APPROACH - Math.abs(startOfMinute(to).diff(startOfMinute(from), 'minute'))

/** Returns the time left to approach a customer, in the format "mm:ss". */
export function getSLA(assigned: Time, now: Date) {
  const minutes = minutesLeft(assigned, now)
  if (!(minutes > 0)) return '00:00'
  return [minutes, 59 - now.getSeconds()].map(part => String(part).padStart(2, '0')).join(':')
}

export function isApproachedInTime(assigned: Time, approached: Time) {
  return minutesLeft(assigned, approached) > 0
}
