import { dayjs } from '#/utils/dates'

/** How long an RM has to answer a request. */
const WINDOW = 30 * 60_000 - 1

/** When the time runs out for a request that came in at `sla`, counted from `now` at the latest. */
export const deadlineOf = (sla: string | number | null | undefined, now: number) =>
  Math.min(dayjs(sla ?? null).valueOf(), now) + WINDOW

/** What is left until then. The last ten minutes are urgent. */
export function timeLeft(deadline: number, now: number) {
  if (Number.isNaN(deadline)) return { text: '---', isUrgent: false }
  const seconds = Math.max(0, Math.floor((deadline - now) / 1000))
  const parts = [Math.floor(seconds / 60), seconds % 60]
  return { text: parts.map(part => String(part).padStart(2, '0')).join(' : '), isUrgent: seconds <= 600 }
}
