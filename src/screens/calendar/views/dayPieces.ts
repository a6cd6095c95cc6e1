import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { ListedCalendarEvent } from '../calendarTypes'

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
const OVERLAP_OFFSET = 10
const OVERLAP_PADDING = 8
/** Leaves the times of the cell below in sight. */
const RAISED_OFFSET = 120

/** A piece's place among those that share a minute with it: the earlier first, then the shorter. */
export function getOrderOfEvent(piece: CalendarDayPiece, pieces: CalendarDayPiece[]) {
  const endsBefore = (one: CalendarDayPiece, other: CalendarDayPiece) =>
    dayjs(one.end ?? one.start).isBefore(other.start, 'minute')
  return pieces
    .filter(other => other === piece || !(endsBefore(other, piece) || endsBefore(piece, other)))
    .sort((a, b) => dayjs(a.start).diff(b.start) || a.diff - b.diff)
    .indexOf(piece)
}

/** The first two of a day's list are never indented. */
export function getStyleForOverlappingEvent(position: number, order: number) {
  return position < 2
    ? { left: 0, zIndex: 100 }
    : { left: order * OVERLAP_OFFSET + OVERLAP_PADDING, zIndex: 100 + order }
}

export type Place = { piece: CalendarDayPiece; top: number; height: number; left: number; zIndex: number }

/** Where the pieces stand on the column of their day. One that others would hide is raised above them. */
export function placePieces(pieces: CalendarDayPiece[], hourHeight: number): Place[] {
  const places = pieces.map((piece, position) => {
    const start = dayjs(piece.start ?? undefined)
    const top = (start.hour() + start.minute() / 60) * hourHeight
    const height = Math.min((piece.diff / 100) * 24 * hourHeight, 24 * hourHeight - top)
    const style = getStyleForOverlappingEvent(position, getOrderOfEvent(piece, pieces))
    return { piece, top, height: Math.max(LEAST_HEIGHT, height || 0), ...style }
  })
  // The earliest first, so that what lies within a raised one is raised above that.
  for (const place of [...places].reverse()) {
    const beside = places.filter(
      ({ top, height }) => top < place.top + place.height && place.top < top + height,
    )
    if (!isHidden(place, beside)) continue
    place.left = Math.max(...beside.map(({ left }) => left)) + RAISED_OFFSET
    place.zIndex = Math.max(...beside.map(({ zIndex }) => zIndex)) + 1
  }
  return places
}

/** Whether no more than a rim of a cell shows. Within a layer the later ones lie above the earlier. */
function isHidden(place: Place, places: Place[]) {
  const covers = places
    .filter(({ zIndex }, index) => (zIndex - place.zIndex || index - places.indexOf(place)) > 0)
    .filter(({ left }) => left <= place.left + OVERLAP_PADDING)
    .sort((a, b) => a.top - b.top)
  const coveredTo = covers.reduce(
    (end, { top, height }) => (top <= end + OVERLAP_PADDING ? Math.max(end, top + height) : end),
    place.top,
  )
  return coveredTo + OVERLAP_PADDING >= place.top + place.height
}
