import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { ManagedRmEntry } from './calendarTypes'
import { getDatesInWeek } from './views/dayPieces'

const { CALENDAR_TYPE, OPTION_VIEW_CALENDAR, TYPE_CALENDAR } = AppConstants

export type Period = 'month' | 'week' | 'day'

export type CalendarFilter = {
  /** "PERSONAL" for the user's own calendar, "RM" for the calendars of the RMs that the user manages. */
  option: string
  period: Period
  /** Any day of the period to show. */
  date: Date
  /** Code of an activity type, or "ALL". */
  calendarType: string
  /** Status of the calendar events to show: a code from `TYPE_CALENDAR`. */
  status: number
  /** The RMs to show if `option` is "RM". An empty list shows all RMs that the user manages. */
  rms: ManagedRmEntry[]
}

export const initialFilter = (): CalendarFilter => ({
  option: OPTION_VIEW_CALENDAR.PERSONAL,
  period: 'week',
  date: new Date(),
  calendarType: CALENDAR_TYPE.ALL,
  status: TYPE_CALENDAR.ALL.code,
  rms: [],
})

/** Returns the start and the end of the selected period. */
export function rangeOf({ period, date }: Pick<CalendarFilter, 'period' | 'date'>) {
  const week = getDatesInWeek(date)
  const [first, last] = period === 'week' ? [week[0], week[6]] : [date, date]
  const unit = period === 'month' ? 'month' : 'day'
  return {
    startDate: dayjs(first).startOf(unit).toISOString(),
    endDate: dayjs(last).endOf(unit).toISOString(),
  }
}
