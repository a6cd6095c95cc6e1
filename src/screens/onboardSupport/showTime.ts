import { dayjs } from '#/utils/dates'

/** A moment as the server gives it, a text or milliseconds, in the device's time zone. */
export function showTime(time: string | number | null | undefined) {
  const moment = dayjs(time ?? null)
  return moment.isValid() ? moment.format('DD/MM/YYYY HH:mm') : ''
}
