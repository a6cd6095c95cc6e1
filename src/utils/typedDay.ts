import { dayjs } from '#/utils/dates'

/**
 * Typed digits in the form "DD/MM/YYYY"; a slash comes with the digit behind it, so that it can be deleted. A text that
 * has its slashes keeps them: a day that is mended in its middle would become another one.
 */
export function maskDay(text: string) {
  const divided = text.match(/^\d*\/(\d{1,2}$|\d*\/\d{1,4})/)
  if (divided) return divided[0]
  const digits = text.replace(/\D/g, '')
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/')
}

/** The beginning of the day that was typed in that form, if there is such a day. */
export function readDay(text: string) {
  const day = dayjs(text.trim(), 'DD/MM/YYYY', true)
  return day.isValid() ? day.toDate() : undefined
}
