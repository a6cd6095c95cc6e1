import { dayjs } from '#/utils/dates'

const digitsOf = (text: string) => text.replace(/\D/g, '')

function divide(text: string) {
  const digits = digitsOf(text)
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/')
}

/**
 * Typed digits in the form "DD/MM/YYYY"; a slash comes with the digit behind it, so that it can be deleted. What is
 * mended in the middle of the text that was `shown` gets none before it has all its digits: else it would become
 * another day.
 */
export function maskDay(typed: string, shown: string) {
  const isAtEnd = (typed.startsWith(shown) || shown.startsWith(typed)) && shown === divide(shown)
  const isMended = !isAtEnd || /^\d\/|\d{3}\//.test(typed)
  const text = typed.replace(/[^\d/]/g, '')
  const isSlashDeleted = digitsOf(text) === digitsOf(shown) && typed.length < shown.length
  const isWhole = /^\d\d\/*\d\d\/*\d{4}\/*$/.test(text) && !isSlashDeleted
  return isMended && !isWhole ? text : divide(text)
}

/** The beginning of the day that was typed in that form, if there is such a day. */
export function readDay(text: string) {
  const day = dayjs(text.trim(), 'DD/MM/YYYY', true)
  return day.isValid() ? day.toDate() : undefined
}
