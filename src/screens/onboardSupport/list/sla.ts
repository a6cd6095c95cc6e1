import { dayjs } from '#/utils/dates'

/** Time for handling a support request. The "- 1" makes the countdown start at "29 : 59". */
const TIME_LIMIT = 30 * 60_000 - 1

/**
 * Returns a support request's deadline: 30 minutes after the start time `sla`, but at most 30 minutes from
 * now.
 */
export const deadlineOf = (sla: string | number | null | undefined, now: number) =>
  Math.min(dayjs(sla ?? null).valueOf(), now) + TIME_LIMIT

/** Formats the time until `deadline` as "mm : ss". `isUrgent` is true if ten minutes or less are left. */
export function timeLeft(deadline: number, now: number) {
  if (Number.isNaN(deadline)) return { text: '---', isUrgent: false }
  const seconds = Math.max(0, Math.floor((deadline - now) / 1000))
  const parts = [Math.floor(seconds / 60), seconds % 60]
  return { text: parts.map(part => String(part).padStart(2, '0')).join(' : '), isUrgent: seconds <= 600 }
}
