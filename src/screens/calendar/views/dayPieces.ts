import type { ListedCalendarEvent } from '#/screens/calendar/calendarTypes'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'

const DAY_MINUTES = 1440

/** What one day holds of an event. */
export type CalendarDayPiece = ListedCalendarEvent & {
  /** "DD/MM/YYYY" */
  dateEvent: string
  /** Its height as a percentage of the day; more than what is left of it when the event goes on. */
  diff: number
}

/** The pieces by their day, "DD/MM/YYYY". */
export type CalendarDayGroups = Partial<Record<string, CalendarDayPiece[]>>

export const dayKey = (date: dayjs.ConfigType) => dayjs(date).format(AppConstants.COMMON_DATE)

/** The week around a date, from Monday on. */
export function getDatesInWeek(date: dayjs.ConfigType): Date[] {
  const monday = dayjs(date).subtract((dayjs(date).day() + 6) % 7, 'day')
  return [0, 1, 2, 3, 4, 5, 6].map(days => monday.add(days, 'day').toDate())
}

export function filterRenderData(events: ListedCalendarEvent[], dates: Date[]): CalendarDayGroups {
  return Object.fromEntries(dates.map(date => [dayKey(date), breakData(events, date)]))
}

/** The pieces of one day, the latest first. */
export function breakData(events: ListedCalendarEvent[], date: Date): CalendarDayPiece[] {
  const [dayStart, dayEnd] = [dayjs(date).startOf('day'), dayjs(date).endOf('day')]
  const dateEvent = dayKey(date)
  const starting: CalendarDayPiece[] = []
  const ending: CalendarDayPiece[] = []
  const spanning: CalendarDayPiece[] = []
  for (const event of events) {
    const start = dayjs(event.start ?? undefined)
    const end = dayjs(event.end ?? start)
    const height = (from: dayjs.Dayjs, to: dayjs.Dayjs) => (to.diff(from, 'minute') * 100) / DAY_MINUTES
    if (!start.isBefore(dayStart) && start.isBefore(dayEnd)) {
      const cutEnd = end.isSame(start, 'day') ? event.end : dayEnd.toISOString()
      starting.push({ ...event, dateEvent, end: cutEnd, diff: height(start, end) })
    } else if (start.isBefore(dayStart) && !end.isBefore(dayStart) && end.isBefore(dayEnd)) {
      ending.push({ ...event, dateEvent, start: dayStart.toISOString(), diff: height(dayStart, end) })
    } else if (start.isBefore(dayStart) && end.isAfter(dayEnd)) {
      // It takes its times from the event's last day, which puts it before the day's other pieces.
      const [from, to] = [end.startOf('day'), end.endOf('day')]
      const times = { start: from.toISOString(), end: to.toISOString() }
      spanning.push({ ...event, ...times, dateEvent, diff: height(from, to) })
    }
  }
  return [...starting, ...ending, ...spanning].sort((a, b) => dayjs(b.start).diff(a.start))
}

/** Where a piece stands among those of its day that share time with it, the earliest first. */
export function getOrderOfEvent(piece: CalendarDayPiece, pieces: CalendarDayPiece[]): number {
  const minute = (date: string | null | undefined) => dayjs(date).startOf('minute').valueOf()
  const overlaps = (other: CalendarDayPiece) =>
    minute(other.start) <= minute(piece.end) && minute(piece.start) <= minute(other.end)
  return pieces
    .filter(overlaps)
    .sort((a, b) => dayjs(a.start).diff(b.start) || a.diff - b.diff)
    .indexOf(piece)
}

/** How far a piece is moved in and how high it lies, by its place in the day's list and among its neighbours. */
export function getStyleForOverlappingEvent(position: number, order: number) {
  return position < 2 ? { left: 0, zIndex: 100 } : { left: order * 10 + 8, zIndex: 100 + order }
}

/** The place of a moment in its day, as a percentage. */
export function getRelativeTopInDay(date: dayjs.ConfigType): number {
  const moment = dayjs(date)
  return ((moment.hour() * 60 + moment.minute()) * 100) / DAY_MINUTES
}
