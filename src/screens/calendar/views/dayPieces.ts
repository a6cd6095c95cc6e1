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

/** The least height at which a piece can be read and touched. */
const LEAST_HEIGHT = 40

type Place = { piece: CalendarDayPiece; top: number; height: number; lane: number; neighbours: Place[] }

/** Where the pieces stand on the column of their day: those that share time stand side by side. */
export function placePieces(pieces: CalendarDayPiece[], hourHeight: number) {
  const places = pieces.map((piece): Place => {
    const start = dayjs(piece.start)
    const top = (start.hour() + start.minute() / 60) * hourHeight
    const height = Math.max(LEAST_HEIGHT, (piece.diff / 100) * 24 * hourHeight)
    return { piece, top, height, lane: 0, neighbours: [] }
  })
  places.sort((a, b) => a.top - b.top || b.height - a.height)

  let neighbours: Place[] = []
  for (const place of places) {
    const beside = neighbours.filter(({ top, height }) => top + height > place.top)
    if (beside.length === 0) neighbours = []
    const isTaken = (lane: number) => beside.some(other => other.lane === lane)
    while (isTaken(place.lane)) place.lane += 1
    neighbours.push(place)
    place.neighbours = neighbours
  }
  return places.map(({ piece, top, height, lane, neighbours }) => {
    const width = 100 / (Math.max(...neighbours.map(other => other.lane)) + 1)
    return { piece, top, height, left: lane * width, width }
  })
}
