import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import { checkNullOrEmpty, convertString } from '#/utils/empty'

dayjs.extend(customParseFormat)

/** Import `dayjs` from this file, because the `customParseFormat` plugin is added here. */
export { dayjs }

/** Converts a date text from one format to another. Returns "" if the text can't be read as a date. */
export function displayDateTime(value: unknown, inputFormat: string, outputFormat: string): string {
  const date = dayjs(convertString(value), inputFormat)
  return !checkNullOrEmpty(value) && date.isValid() ? date.format(outputFormat) : ''
}

/** Formats an ISO date in the device's time zone. Returns "" if the value can't be read as a date. */
export function formatDateTime(value: unknown, format: string): string {
  const date = dayjs(convertString(value))
  return !checkNullOrEmpty(value) && date.isValid() ? date.format(format) : ''
}

/** Like `formatDateTime`, but also accepts a timestamp in milliseconds. */
export function formatMoment(value: unknown, format: string): string {
  const isMilliseconds = /^-?\d{9,}$/.test(convertString(value))
  return isMilliseconds ? dayjs(Number(value)).format(format) : formatDateTime(value, format)
}

/**
 * Returns the difference between two dates in whole years or months. Negative if the first date is earlier.
 */
export function timeDiff(
  isoDate: string,
  otherDate: string,
  otherFormat: string,
  unit: 'years' | 'months',
): number {
  return dayjs(isoDate).diff(dayjs(otherDate, otherFormat), unit)
}

/** Vietnamese abbreviations of the weekdays, starting with Monday. */
export const WEEKDAYS = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN']
