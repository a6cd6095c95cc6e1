/**
 * The calendar events of all users. If an event is assigned to other people, each of them gets a copy. In a
 * copy, `idEventAssign` is the id of the original event.
 */
import dayjs from 'dayjs'
import { reject } from './helpers'
import { notify } from './notifications'
import { seeded } from './random'
import { type Person, people } from './staff'
import { dayInVietnam, formatDateTime } from './times'

export type Event = {
  id: string
  /** The person whose calendar contains the event. */
  owner: Person
  createdBy: string
  code: string
  name: string
  description: string
  location: string | null
  start: string
  end: string
  level: string | null
  status: string
  /** 0 once, 1 daily, 2 weekly, 3 monthly */
  repeat: number
  result?: string
  comment?: string
  reason?: string
  idEventAssign?: string
  /** Id of the recurring event that this event was separated from. */
  idRoot?: string
  separatedDays?: string[]
  updatedDate?: string
  leadCode?: string | null
  leadName?: string | null
  customerCode?: string | null
  customerName?: string | null
}

export type Draft = Pick<Event, 'code' | 'name' | 'start' | 'end'> &
  Partial<Event> & { hrsCodeAssigns?: string[] }

const random = seeded('events')
let events: Event[] = []

export function addEvent(owner: Person, draft: Draft) {
  const { hrsCodeAssigns, ...fields } = draft
  const event: Event = {
    id: random.uuid(),
    owner,
    createdBy: owner.username,
    description: '',
    location: '',
    level: 'MEDIUM',
    status: 'NEW',
    repeat: 0,
    ...fields,
    start: formatDateTime(draft.start),
    end: formatDateTime(draft.end),
  }
  events.push(event)
  return event
}

/** Assigns an event to exactly these people. New assignees get a copy, former ones lose theirs. */
export function assignEvent(event: Event, hrsCodes: string[]) {
  const isAssignedCopy = ({ idEventAssign }: Event) => idEventAssign === event.id
  events = events.filter(copy => !isAssignedCopy(copy) || hrsCodes.includes(copy.owner.hrsCode))
  const held = [event, ...events.filter(isAssignedCopy)].map(({ owner }) => owner.hrsCode)
  for (const person of people) {
    if (!hrsCodes.includes(person.hrsCode) || held.includes(person.hrsCode)) continue
    const { id, owner, createdBy, ...fields } = event
    const job = addEvent(person, { ...fields, status: 'WAIT', idEventAssign: id })
    notifyOfEvent(person, 'ASSIGN', `${owner.fullName} giao cho bạn: ${event.description}. `, job)
  }
  return events.filter(isAssignedCopy)
}

/** Notifies a person of a calendar event. Adds its id to the text, so that the app can find the event. */
function notifyOfEvent(person: Person, kind: string, text: string, event: Event) {
  const { id, start, end } = event
  const day = isSeries(event) ? ` startTime:${start} endTime:${end}` : ''
  notify(person.username, {
    notificationType: `NOTIFICATION_CALENDAR_${kind}${day && '_LOOP'}`,
    title: 'Lịch làm việc',
    content: `${text}idCalendar:${id}${day}`,
  })
}

export function findEvent(id: string | undefined) {
  return events.find(event => event.id === id) ?? reject('Không tìm thấy lịch', 404)
}

/** Returns who else an event is assigned to, and whether they have accepted it. */
function otherAssignees({ id, idEventAssign, owner, start }: Event) {
  const copies = events.filter(
    other =>
      other.idEventAssign === (idEventAssign ?? id) &&
      other.owner !== owner &&
      (!other.idRoot || dayInVietnam(other.start) === dayInVietnam(start)),
  )
  return [...new Map(copies.map(copy => [copy.owner, copy])).values()].map(({ owner, status, reason }) => ({
    status,
    reason,
    userCode: owner.code,
    fullNameUser: owner.fullName,
    userHrsCode: owner.hrsCode,
  }))
}

export function toResponse(event: Event) {
  const { owner, separatedDays, ...fields } = event
  return {
    ...fields,
    type: 'CALENDAR',
    userCode: owner.code,
    fullNameUser: owner.fullName,
    userHrsCode: owner.hrsCode,
    listEventAssigns: otherAssignees(event),
  }
}

const steps = ['day', 'day', 'week', 'month'] as const
const isSeries = ({ repeat, idRoot }: Event) => repeat > 0 && !idRoot

/** Returns the occurrences of an event between two dates. A recurring event can have several. */
export function occurrencesBetween(event: Event, from: string, to: string) {
  const response = toResponse(event)
  const length = dayjs(event.end).diff(event.start)
  const found: (Omit<typeof response, 'id'> & { id?: string })[] = []
  for (let count = 0; count === 0 || isSeries(event); count++) {
    const start = dayjs(event.start).add(count, steps[event.repeat])
    const end = start.add(length)
    if (start.isAfter(to)) break
    if (end.isBefore(from) || event.separatedDays?.includes(dayInVietnam(start.toISOString()))) continue
    const status = event.status === 'NEW' && end.isBefore(dayjs()) ? 'DONE' : event.status
    const day = { start: formatDateTime(start), end: formatDateTime(end), status }
    found.push(
      isSeries(event) ? { ...toResponse({ ...event, ...day }), id: undefined, idRoot: event.id } : response,
    )
  }
  return found
}

const isPast = ({ end }: { end: string }) => dayjs(end).isBefore(dayjs())
const isOpen = ({ status }: { status: string }) => !['DONE', 'WAIT', 'REJECT'].includes(status)

/**
 * Filters for the list of calendar events. The `status` in a `Search` is an index into this array, not the
 * status of an event.
 */
const statusFilters: ((event: { status: string; end: string }) => boolean)[] = [
  () => true,
  event => isOpen(event) && !isPast(event),
  ({ status }) => status === 'DONE',
  event => isOpen(event) && isPast(event),
  ({ status }) => status === 'WAIT',
]

type Search = { code?: string; status: number; startDate: string; endDate: string }

export function eventsOf(rm: Person, { code, status, startDate, endDate }: Search) {
  return events
    .filter(event => event.owner === rm && (!code || event.code === code))
    .flatMap(event => occurrencesBetween(event, startDate, endDate))
    .filter(event => statusFilters[status]?.(event))
}

export type EventReference = { id?: string; idRoot?: string; start?: string; end?: string }

/** Turns one day of a recurring event into a separate event. A day that has an `id` is already separate. */
export function separateDay({ id, idRoot, start = '', end = '' }: EventReference) {
  if (id) return findEvent(id)
  const series = findEvent(idRoot)
  series.separatedDays = [...(series.separatedDays ?? []), dayInVietnam(start)]
  const { id: _, separatedDays, ...fields } = series
  return addEvent(series.owner, { ...fields, start, end, idRoot: series.id })
}

type Change = EventReference &
  Pick<Event, 'description' | 'location' | 'level' | 'result' | 'comment'> &
  Draft
export type ChangeBody = Omit<Change, 'repeat'> & { repeat: string; isUpdateTime: boolean }

/** Updates a calendar event. Only the user in `createdBy` can change more than the comment. */
export function updateEvent(event: Event, by: Person, body: ChangeBody) {
  event.comment = body.comment
  if (event.createdBy !== by.username) return
  const { description, location, level, result, code, name } = body
  const wasSeries = isSeries(event)
  // Saving a past day of a recurring event sends the status "DONE". That status applies to one day only, so
  // the recurring event keeps its own.
  const status = wasSeries && isPast(body) ? event.status : (body.status ?? event.status)
  if (status === 'DONE' && event.status !== 'DONE') event.updatedDate = formatDateTime(new Date())
  Object.assign(event, { description, location, level, result, code, name, status })
  event.repeat = Number(body.repeat)
  if (body.isUpdateTime) {
    // Editing a recurring event keeps its first day. Only the time of day changes.
    const firstDay = wasSeries && isSeries(event) ? event.start : body.start
    const days = dayjs(dayInVietnam(body.start)).diff(dayInVietnam(firstDay), 'day')
    event.start = formatDateTime(dayjs(body.start).subtract(days, 'day'))
    event.end = formatDateTime(dayjs(body.end).subtract(days, 'day'))
  }
  if (!event.idEventAssign) assignEvent(event, body.hrsCodeAssigns ?? [])
}

export function removeEvent(event: Event, by: Person) {
  if (event.createdBy !== by.username) reject('Bạn không có quyền xoá lịch này')
  events = events.filter(({ id, idRoot, idEventAssign }) => ![id, idRoot, idEventAssign].includes(event.id))
}

export type Reply = EventReference & { status: string; reason?: string }

/**
 * Accepts or rejects an assigned calendar event. Errors are returned in the body of a response with HTTP
 * status 200, as in the bank's service.
 */
export function replyToEvent(job: Event, by: Person, { status, reason }: Reply) {
  if (job.owner !== by) return { error: 'Công việc này không được giao cho bạn' }
  if (job.status !== 'WAIT') return { error: 'Công việc này đã được phản hồi' }
  Object.assign(job, { status, reason })
  const source = events.find(({ id }) => id === job.idEventAssign)
  const replyText = status === 'REJECT' ? 'đã từ chối' : 'đã nhận'
  if (source)
    notifyOfEvent(source.owner, 'ASSIGN_REPLY', `${by.fullName} ${replyText}: ${job.description}. `, source)
  return {}
}
