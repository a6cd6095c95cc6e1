import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import { checkNullOrEmpty, convertString } from '#/utils/empty'

dayjs.extend(customParseFormat)

/** The date library as the application uses it: it reads a text in a given format. */
export { dayjs }

/** A date text rewritten from one format into another; "" when it cannot be read. */
export function displayDateTime(value: unknown, inputFormat: string, outputFormat: string): string {
  const date = dayjs(convertString(value), inputFormat)
  return !checkNullOrEmpty(value) && date.isValid() ? date.format(outputFormat) : ''
}

/** An ISO date-time text in the device's time zone; "" for anything else. */
export function formatDateTime(value: unknown, format: string): string {
  const date = dayjs(convertString(value))
  return !checkNullOrEmpty(value) && date.isValid() ? date.format(format) : ''
}

/** The same for a date that may also come as its milliseconds. */
export function formatMoment(value: unknown, format: string): string {
  const isMilliseconds = /^-?\d{9,}$/.test(convertString(value))
  return isMilliseconds ? dayjs(Number(value)).format(format) : formatDateTime(value, format)
}

/** The first date minus the second in whole units, cut towards zero. */
export function timeDiff(
  isoDate: string,
  otherDate: string,
  otherFormat: string,
  unit: 'years' | 'months',
): number {
  return dayjs(isoDate).diff(dayjs(otherDate, otherFormat), unit)
}

/** As they stand over a month's days. */
export const WEEKDAYS = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN']
