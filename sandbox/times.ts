import dayjs from 'dayjs'

/** A moment as most services write it, without milliseconds. */
export const instant = (date: dayjs.ConfigType) => `${dayjs(date).toISOString().slice(0, 19)}Z`

/** The day on which a moment falls in Viet Nam, "YYYY-MM-DD". */
export const dayOf = (date: dayjs.ConfigType) => dayjs(date).add(7, 'hour').toISOString().slice(0, 10)

/** A time of day in Viet Nam, days from today. */
export const at = (days: number, time: string) =>
  instant(`${dayjs(dayOf(dayjs())).add(days, 'day').format('YYYY-MM-DD')}T${time}:00+07:00`)
