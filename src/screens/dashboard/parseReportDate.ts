import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'

/** Parses the date of a report, such as "31/12/2025". Returns undefined if the string isn't a date. */
export function parseReportDate(date: string | number | null | undefined) {
  const day = `${date}`.includes('/')
    ? dayjs(date, AppConstants.FORMAT_DATE_TIME.DD_MM_YYYY)
    : dayjs(date ?? null)
  return day.isValid() ? day : undefined
}
