import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { ManagedRmEntry } from './calendarTypes'
import { getDatesInWeek } from './views/dayPieces'

const { CALENDAR_TYPE, OPTION_VIEW_CALENDAR, TYPE_CALENDAR } = AppConstants

export type Period = 'month' | 'week' | 'day'

/** What the working calendar is asked to show. */
export type CalendarFilter = {
  /** The user's own calendar or those of the managed RMs. */
  option: string
  period: Period
  /** A day of the shown period. */
  date: Date
  /** A kind of activity, or "ALL". */
  calendarType: string
  /** The code of a status in `TYPE_CALENDAR` */
  status: number
  /** Of the managed RMs only these; all of them when empty. */
  rms: ManagedRmEntry[]
}

export const firstFilter = (): CalendarFilter => ({
  option: OPTION_VIEW_CALENDAR.PERSONAL,
  period: 'week',
  date: new Date(),
  calendarType: CALENDAR_TYPE.ALL,
  status: TYPE_CALENDAR.ALL.code,
  rms: [],
})

/** The first and the last moment of the shown period. */
export function rangeOf({ period, date }: Pick<CalendarFilter, 'period' | 'date'>) {
  const week = getDatesInWeek(date)
  const [first, last] = period === 'week' ? [week[0], week[6]] : [date, date]
  const unit = period === 'month' ? 'month' : 'day'
  return {
    startDate: dayjs(first).startOf(unit).toISOString(),
    endDate: dayjs(last).endOf(unit).toISOString(),
  }
}
