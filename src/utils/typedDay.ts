import { dayjs } from '#/utils/dates'
import { insertedText } from '#/utils/insertedText'

const pastedFormats = ['D/M/YYYY', 'DD/M/YYYY', 'D/MM/YYYY', 'YYYY-MM-DD']

const digitsOf = (text: string) => text.replace(/\D/g, '')

function divide(text: string) {
  const digits = digitsOf(text)
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/')
}

/**
 * Inserts the slashes of "DD/MM/YYYY" while the user types a date, and converts pasted dates such as "5/1/2026"
 * and "2026-01-05". `shown` is the text before the latest change.
 */
export function formatTypedDay(typed: string, shown: string) {
  const pasted = dayjs(typed.trim(), pastedFormats, true)
  if (pasted.isValid() && insertedText(shown, typed).length > 1) return pasted.format('DD/MM/YYYY')

  const isAtEnd = (typed.startsWith(shown) || shown.startsWith(typed)) && shown === divide(shown)
  const isMended = !isAtEnd || /^\d\/|\d{3}\//.test(typed)
  const text = typed.replace(/[^\d/]/g, '')
  const isSlashDeleted = digitsOf(text) === digitsOf(shown) && typed.length < shown.length
  const isWhole = /^\d\d\/*\d\d\/*\d{4}\/*$/.test(text) && !isSlashDeleted
  // Don't insert slashes while the user edits the middle of an incomplete date.
  return isMended && !isWhole ? text : divide(text)
}

/** Parses a date in the format "DD/MM/YYYY". Returns undefined if it is not a valid date since 1900. */
export function parseTypedDay(text: string) {
  const day = dayjs(text.trim(), 'DD/MM/YYYY', true)
  return day.isValid() && day.year() >= 1900 ? day.toDate() : undefined
}
