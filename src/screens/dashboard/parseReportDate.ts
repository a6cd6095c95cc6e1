import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'

/** A day as the reports give it, "DD/MM/YYYY" or in the ISO form; nothing where it is none. */
export function reportDay(date: string | number | null | undefined) {
  const day = `${date}`.includes('/')
    ? dayjs(date, AppConstants.FORMAT_DATE_TIME.DD_MM_YYYY)
    : dayjs(date ?? null)
  return day.isValid() ? day : undefined
}
