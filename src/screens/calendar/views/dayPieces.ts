import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { ListedCalendarEvent } from '../calendarTypes'

const DAY_MINUTES = 1440

/** The part of an event that falls on one day. */
export type CalendarDayPiece = ListedCalendarEvent & {
  /** "DD/MM/YYYY" */
  dateEvent: string
  /**
   * Duration in percent of a day: 50 means 12 hours. If an event lasts several days, its entry for the first
   * day contains the duration of the whole event.
   */
  diff: number
}

/** Maps each day ("DD/MM/YYYY") to its events. */
export type CalendarDayGroups = Partial<Record<string, CalendarDayPiece[]>>

export const dayKey = (date: dayjs.ConfigType) => dayjs(date).format(AppConstants.COMMON_DATE)

/** Returns the seven days of a date's week, starting on Monday. */
export function getDatesInWeek(date: dayjs.ConfigType): Date[] {
  const monday = dayjs(date).subtract((dayjs(date).day() + 6) % 7, 'day')
  return [0, 1, 2, 3, 4, 5, 6].map(days => monday.add(days, 'day').toDate())
}

export function filterRenderData(events: ListedCalendarEvent[], dates: Date[]): CalendarDayGroups {
  return Object.fromEntries(dates.map(date => [dayKey(date), breakData(events, date)]))
}

/** Returns the events of a day, latest first. */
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
      // The list shows the calendar events with the latest start first. To put an event that spans the whole
      // day at the top, use its end date as its start date.
      const [from, to] = [end.startOf('day'), end.endOf('day')]
      const times = { start: from.toISOString(), end: to.toISOString() }
      spanning.push({ ...event, ...times, dateEvent, diff: height(from, to) })
    }
  }
  return [...starting, ...ending, ...spanning].sort((a, b) => dayjs(b.start).diff(a.start))
}

/** The minimum height at which a calendar event can be read and pressed. */
const MIN_HEIGHT = 40
const OVERLAP_OFFSET = 10
const OVERLAP_PADDING = 8
/** Extra indentation of an event moved to the front, so that the times of events behind it stay visible. */
const FRONT_OFFSET = 120

/** Sorts `piece` and its overlapping events by start time, and returns the index of `piece`. */
export function getOrderOfEvent(piece: CalendarDayPiece, pieces: CalendarDayPiece[]) {
  const endsBefore = (one: CalendarDayPiece, other: CalendarDayPiece) =>
    dayjs(one.end ?? one.start).isBefore(other.start, 'minute')
  return pieces
    .filter(other => other === piece || !(endsBefore(other, piece) || endsBefore(piece, other)))
    .sort((a, b) => dayjs(a.start).diff(b.start) || a.diff - b.diff)
    .indexOf(piece)
}

/** Returns the indentation and `zIndex` of a calendar event. */
export function getStyleForOverlappingEvent(index: number, order: number) {
  return index < 2
    ? { left: 0, zIndex: 100 }
    : { left: order * OVERLAP_OFFSET + OVERLAP_PADDING, zIndex: 100 + order }
}

export type PiecePosition = {
  piece: CalendarDayPiece
  top: number
  height: number
  left: number
  zIndex: number
}

/** Calculates the positions of a day's events. An event hidden behind others is moved to the front. */
export function positionPieces(pieces: CalendarDayPiece[], hourHeight: number): PiecePosition[] {
  const positions = pieces.map((piece, index) => {
    const start = dayjs(piece.start ?? undefined)
    const top = (start.hour() + start.minute() / 60) * hourHeight
    const height = Math.min((piece.diff / 100) * 24 * hourHeight, 24 * hourHeight - top)
    const style = getStyleForOverlappingEvent(index, getOrderOfEvent(piece, pieces))
    return { piece, top, height: Math.max(MIN_HEIGHT, height || 0), ...style }
  })
  // Start with the earliest event, which is last in the list, so that later events are rendered on top of it.
  for (const position of [...positions].reverse()) {
    const overlapping = positions.filter(
      ({ top, height }) => top < position.top + position.height && position.top < top + height,
    )
    if (!isHidden(position, overlapping)) continue
    position.left = Math.max(...overlapping.map(({ left }) => left)) + FRONT_OFFSET
    position.zIndex = Math.max(...overlapping.map(({ zIndex }) => zIndex)) + 1
  }
  return positions
}

/** Whether other calendar events cover an event almost completely. */
function isHidden(position: PiecePosition, positions: PiecePosition[]) {
  const covers = positions
    .filter(({ zIndex }, index) => (zIndex - position.zIndex || index - positions.indexOf(position)) > 0)
    .filter(({ left }) => left <= position.left + OVERLAP_PADDING)
    .sort((a, b) => a.top - b.top)
  const coveredTo = covers.reduce(
    (end, { top, height }) => (top <= end + OVERLAP_PADDING ? Math.max(end, top + height) : end),
    position.top,
  )
  return coveredTo + OVERLAP_PADDING >= position.top + position.height
}
