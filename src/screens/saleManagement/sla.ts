import { dayjs } from '#/utils/dates'

type Time = string | number | Date | null | undefined

/** How many minutes an RM has to approach a customer. */
const MINUTES = 29

const minuteOf = (time: Time) => dayjs(time ?? null).startOf('minute')

/** What is left of them between two moments; no number where one of the moments is missing. */
const minutesLeft = (from: Time, to: Time) => MINUTES - Math.abs(minuteOf(to).diff(minuteOf(from), 'minute'))

/** The time left to approach a customer, as "mm:ss". */
export function getSLA(assigned: Time, now: Date) {
  const minutes = minutesLeft(assigned, now)
  if (!(minutes > 0)) return '00:00'
  return [minutes, 59 - now.getSeconds()].map(part => String(part).padStart(2, '0')).join(':')
}

export function isApproachedInTime(assigned: Time, approached: Time) {
  return minutesLeft(assigned, approached) > 0
}
