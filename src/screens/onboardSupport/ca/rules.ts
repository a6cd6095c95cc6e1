import { dayjs } from '#/utils/dates'
import { readDay } from '#/utils/typedDay'

/** Two characters or more before the "@", the first a letter; no "_", "-" or "+" among them. */
export const isEmail = (text: string) => /^[a-z][a-z\d.]+@\S+\.\S+$/i.test(text)

/** Ten digits that begin with a 0. */
export const isPhone = (text: string) => /0+\d{9}\b/.test(text)

/** The message for a day that was typed: missing, not in the calendar, or on the wrong side of today. */
export function dayFault(
  text: string,
  messages: { empty: string; invalid: string; past?: string; future?: string },
) {
  if (!text.trim()) return messages.empty
  const day = readDay(text)
  if (!day) return messages.invalid
  if (dayjs(day).isBefore(dayjs(), 'day')) return messages.past ?? ''
  return dayjs(day).isAfter(dayjs(), 'day') ? (messages.future ?? '') : ''
}
