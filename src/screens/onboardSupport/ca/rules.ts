import { dayjs } from '#/utils/dates'
import { parseTypedDay } from '#/utils/typedDay'

/**
 * Whether the text is an email address with at least two characters before the "@": a letter, then letters,
 * digits or dots.
 */
export const isEmail = (text: string) => /^[a-z][a-z\d.]+@\S+\.\S+$/i.test(text)

/** Whether the text contains a phone number such as "0912345678". */
export const isPhone = (text: string) => /0+\d{9}\b/.test(text)

/**
 * Returns the error message for an invalid date, or "". Past and future dates are only errors if `messages`
 * has a text for them.
 */
export function validateDay(
  text: string,
  messages: { empty: string; invalid: string; past?: string; future?: string },
) {
  if (!text.trim()) return messages.empty
  const day = parseTypedDay(text)
  if (!day) return messages.invalid
  if (dayjs(day).isBefore(dayjs(), 'day')) return messages.past ?? ''
  return dayjs(day).isAfter(dayjs(), 'day') ? (messages.future ?? '') : ''
}
