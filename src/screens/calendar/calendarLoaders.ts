import { uuid } from '#/platform/random'
import { dayjs } from '#/utils/dates'
import { calendarApi } from './calendarApi'
import type {
  CalendarListRequest,
  CalendarLoadResult,
  EventDTO,
  ListedCalendarEvent,
  TodoEntry,
  TodoListItem,
  TodoListQuery,
} from './calendarTypes'

/** The events that a request finds, by RM and all together, and what the to-do panel lists with them. */
export async function getCalendarManagerFullData(
  request: CalendarListRequest,
  todoQuery: TodoListQuery,
): Promise<CalendarLoadResult> {
  const { content, totalPages } = await calendarApi.getCalendarListManager(request)
  const calendarManagerData = content.map(row => ({
    ...row,
    listEvent: (row.listEvent ?? []).map(listEvent),
  }))
  const dataEvent = calendarManagerData.flatMap(row => row.listEvent)
  const todos = (await calendarApi.getTodoList(todoQuery)).content ?? []
  const dataTodo = getFilterTodoData([...dataEvent, ...todos.map(mapTodoToCalendarObject)])
  return { dataTodo, dataEvent, calendarManagerData, totalPages }
}

function listEvent(event: EventDTO): ListedCalendarEvent {
  const { id, start, end, status } = event
  const isOverdue = dayjs(end).isBefore(dayjs()) && !['DONE', 'WAIT', 'REJECT'].includes(status ?? '')
  return {
    ...event,
    idView: id || uuid(),
    statusClient: isOverdue ? 'EXPIRED' : status,
    startRaw: start,
    endRaw: end,
  }
}

function mapTodoToCalendarObject(todo: TodoListItem): TodoEntry {
  const { id, subject, description, createdAt, dueDate, level, refStatus, updatedAt, type } = todo
  return {
    id,
    idView: id,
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

const levels = ['HIGH', 'MEDIUM', 'LOW']

/** What is due today or was in the last week, the urgent first; then what was done in the last day. */
export function getFilterTodoData(entries: TodoEntry[]): TodoEntry[] {
  const now = dayjs()
  const isCurrent = ({ id, type, start }: TodoEntry) => {
    if (typeof id !== 'string' || !start || !['CALENDAR', 'HD', 'TD'].includes(type ?? '')) return false
    return dayjs(start).isAfter(now) ? now.isSame(start, 'day') : now.diff(start, 'day') < 7
  }
  const wasDoneToday = ({ updatedDate }: TodoEntry) => !!updatedDate && now.diff(updatedDate, 'day') < 1
  const rank = ({ level }: TodoEntry) => levels.indexOf(level ?? '')
  const inOrder = (a: TodoEntry, b: TodoEntry) => {
    const [startA, startB] = [a.start ?? '', b.start ?? '']
    return rank(a) - rank(b) || Number(startA < startB) - Number(startA > startB)
  }

  const current = entries.filter(isCurrent)
  const open = current.filter(({ status }) => status !== 'DONE')
  const done = current.filter(entry => entry.status === 'DONE' && wasDoneToday(entry))
  return [...open.sort(inOrder), ...done.sort(inOrder)]
}
