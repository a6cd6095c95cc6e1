import { dayjs } from '#/utils/dates'

type Time = string | number | null | undefined

/** A moment as the server gives it, a text or milliseconds, in the device's time zone. */
export function showTime(time: Time, format = 'HH:mm - DD/MM/YYYY') {
  const moment = dayjs(time ?? null)
  return moment.isValid() ? moment.format(format) : '---'
}
