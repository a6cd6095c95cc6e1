/*
 * Turns the server's calendar rows and to-dos into the lists for the calendar and its to-do panel.
 * Events are loaded first and get a key and a client status, then the to-dos are mapped to the
 * same shape. Both pass through one filter that picks and sorts the panel's entries, while the
 * events are also returned unfiltered.
 */
import { invalidResponseError } from '#/api/appError'
import { uuid } from '#/platform/runtime/random'
import { dayjs } from '#/utils/dates'
import { checkNull } from '#/utils/empty'
import { calendarApi } from './calendarApi'
import type {
  CalendarEventDetail,
  CalendarListRequest,
  CalendarLoadResult,
  ListedCalendarEvent,
  TodoEntry,
  TodoListItem,
  TodoListQuery,
} from './calendarTypes'

/** Loads the calendar events and the entries of the to-do panel. */
export async function getCalendarManagerFullData(
  request: CalendarListRequest,
  todoQuery: TodoListQuery,
): Promise<CalendarLoadResult> {
  const { content, totalPages } = await calendarApi.getCalendarListManager(request)
  // Treat a missing list as an error. An empty calendar would wrongly suggest that there are no events.
  if (!content) throw invalidResponseError()
  // Each event is converted once, and `dataEvent` reuses these objects. A second conversion would
  // give events without an id different keys in the two lists.
  const calendarManagerData = content.map(row => ({ ...row, listEvent: row.listEvent.map(toListedEvent) }))
  const dataEvent = calendarManagerData.flatMap(row => row.listEvent)
  const { content: todos } = await calendarApi.getTodoList(todoQuery)
  const dataTodo = getFilterTodoData([...dataEvent, ...todos.map(mapTodoToCalendarObject)])
  return { dataTodo, dataEvent, calendarManagerData, totalPages }
}

function toListedEvent(event: CalendarEventDetail): ListedCalendarEvent {
  const { id, start, end, status } = event
  const isOverdue = dayjs(end).isBefore(dayjs()) && !['DONE', 'WAIT', 'REJECT'].includes(status ?? '')
  return {
    ...event,
    idView: String(id || uuid()),
    statusClient: isOverdue ? 'EXPIRED' : status,
    startRaw: start,
    endRaw: end,
  }
}

/**
 * The creation time serves as the start, so the panel measures a to-do's age from its creation and
 * not from its due date.
 */
function mapTodoToCalendarObject(todo: TodoListItem): TodoEntry {
  const { id, subject, description, createdAt, dueDate, level, refStatus, updatedAt, type } = todo
  return {
    id,
    idView: String(id || uuid()),
    name: subject,
    description,
    start: createdAt,
    end: dueDate,
    level,
    status: refStatus,
    updatedDate: updatedAt,
    type,
    location: '',
  }
}

/**
 * The position is the rank. An unknown or missing level gives -1 and so sorts before HIGH.
 */
const levels = ['HIGH', 'MEDIUM', 'LOW']

/** Returns the entries to show in the to-do panel. Completed entries come last. */
export function getFilterTodoData(entries: TodoEntry[]): TodoEntry[] {
  const now = dayjs()
  const isCurrent = ({ id, type, start }: TodoEntry) => {
    if (checkNull(id) || !start || !['CALENDAR', 'HD', 'TD'].includes(type ?? '')) return false
    // A future start must be on the current day. A past one must be less than 7 days back, where
    // `diff` drops fractions: 167 hours count as 6 days, 168 as 7.
    return dayjs(start).isAfter(now) ? now.isSame(start, 'day') : now.diff(start, 'day') < 7
  }
  // Counts the last 24 hours, not the calendar day. At noon, an update made at 13:00 yesterday
  // still passes.
  const wasDoneToday = ({ updatedDate }: TodoEntry) => !!updatedDate && now.diff(updatedDate, 'day') < 1
  const rank = ({ level }: TodoEntry) => levels.indexOf(level ?? '')
  const inOrder = (a: TodoEntry, b: TodoEntry) => {
    const [startA, startB] = [a.start ?? '', b.start ?? '']
    // Within a rank, the later start comes first. Starts are compared as text, which relies on a
    // common date format.
    return rank(a) - rank(b) || Number(startA < startB) - Number(startA > startB)
  }

  const current = entries.filter(isCurrent)
  const open = current.filter(({ status }) => status !== 'DONE')
  const done = current.filter(entry => entry.status === 'DONE' && wasDoneToday(entry))
  return [...open.sort(inOrder), ...done.sort(inOrder)]
}
