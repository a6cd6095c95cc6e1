/**
 * The calendars of all RMs. A job that a manager assigns stands in the calendars of both: the assignee's copy
 * names the manager's event in `idEventAssign` and counts as made by the assignee, who answers it. A series is
 * one event with `repeat`; its days are made when asked for.
 */
import dayjs from 'dayjs'
import { refuse } from './helpers'
import { notify } from './notifications'
import { seeded } from './random'
import { type Person, people } from './staff'
import { dayOf, instant } from './times'

export type Event = {
  id: string
  /** In whose calendar it stands. */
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
  /** 0 once, 1 every day, 2 every week, 3 every month. */
  repeat: number
  result?: string
  comment?: string
  reason?: string
  idEventAssign?: string
  /** The series that this day was taken out of; `left` are the days that a series has lost. */
  idRoot?: string
  left?: string[]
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

export function put(owner: Person, draft: Draft) {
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
    start: instant(draft.start),
    end: instant(draft.end),
  }
  events.push(event)
  return event
}

/** Gives an event to exactly these people besides its owner. Whoever gets it now has yet to answer. */
export function assign(event: Event, hrsCodes: string[]) {
  const isJob = ({ idEventAssign }: Event) => idEventAssign === event.id
  events = events.filter(copy => !isJob(copy) || hrsCodes.includes(copy.owner.hrsCode))
  const held = [event, ...events.filter(isJob)].map(({ owner }) => owner.hrsCode)
  for (const person of people) {
    if (!hrsCodes.includes(person.hrsCode) || held.includes(person.hrsCode)) continue
    const { id, owner, createdBy, ...fields } = event
    const job = put(person, { ...fields, status: 'WAIT', idEventAssign: id })
    tell(person, 'ASSIGN', `${owner.fullName} giao cho bạn: ${event.description}. `, job)
  }
  return events.filter(isJob)
}

/** The application reads the event, and of a series its day, from the end of the text. */
function tell(person: Person, kind: string, text: string, event: Event) {
  const { id, start, end } = event
  const day = isSeries(event) ? ` startTime:${start} endTime:${end}` : ''
  notify(person.username, {
    notificationType: `NOTIFICATION_CALENDAR_${kind}${day && '_LOOP'}`,
    title: 'Lịch làm việc',
    content: `${text}idCalendar:${id}${day}`,
  })
}

export function findEvent(id: string | undefined) {
  return events.find(event => event.id === id) ?? refuse('Không tìm thấy lịch', 404)
}

/** Everybody else who has the same job, once: a day that was answered alone counts in place of its series. */
function othersOf({ id, idEventAssign, owner, start }: Event) {
  const copies = events.filter(
    other =>
      other.idEventAssign === (idEventAssign ?? id) &&
      other.owner !== owner &&
      (!other.idRoot || dayOf(other.start) === dayOf(start)),
  )
  return [...new Map(copies.map(copy => [copy.owner, copy])).values()].map(({ owner, status, reason }) => ({
    status,
    reason,
    userCode: owner.code,
    fullNameUser: owner.fullName,
    userHrsCode: owner.hrsCode,
  }))
}

export function answerOf(event: Event) {
  const { owner, left, ...fields } = event
  return {
    ...fields,
    type: 'CALENDAR',
    userCode: owner.code,
    fullNameUser: owner.fullName,
    userHrsCode: owner.hrsCode,
    listEventAssigns: othersOf(event),
  }
}

const steps = ['day', 'day', 'week', 'month'] as const
const isSeries = ({ repeat, idRoot }: Event) => repeat > 0 && !idRoot

/** An event between two moments: itself or, of a series, each of its days, which have no id and end up done. */
export function between(event: Event, from: string, to: string) {
  const answer = answerOf(event)
  const length = dayjs(event.end).diff(event.start)
  const found: (Omit<typeof answer, 'id'> & { id?: string })[] = []
  for (let count = 0; count === 0 || isSeries(event); count++) {
    const start = dayjs(event.start).add(count, steps[event.repeat])
    const end = start.add(length)
    if (start.isAfter(to)) break
    if (end.isBefore(from) || event.left?.includes(dayOf(start.toISOString()))) continue
    const status = event.status === 'NEW' && end.isBefore(dayjs()) ? 'DONE' : event.status
    const day = { start: instant(start), end: instant(end), status }
    found.push(
      isSeries(event) ? { ...answerOf({ ...event, ...day }), id: undefined, idRoot: event.id } : answer,
    )
  }
  return found
}

const isPast = ({ end }: { end: string }) => dayjs(end).isBefore(dayjs())
const isOpen = ({ status }: { status: string }) => !['DONE', 'WAIT', 'REJECT'].includes(status)

/** By the code of a status in the list's request. */
const statuses: ((event: { status: string; end: string }) => boolean)[] = [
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
    .flatMap(event => between(event, startDate, endDate))
    .filter(event => statuses[status]?.(event))
}

export type Naming = { id?: string; idRoot?: string; start?: string; end?: string }

/** One day of a series as an event of its own, for which the series loses the day. */
export function takeOut({ id, idRoot, start = '', end = '' }: Naming) {
  if (id) return findEvent(id)
  const series = findEvent(idRoot)
  series.left = [...(series.left ?? []), dayOf(start)]
  const { id: _, left, ...fields } = series
  return put(series.owner, { ...fields, start, end, idRoot: series.id })
}

type Change = Naming & Pick<Event, 'description' | 'location' | 'level' | 'result' | 'comment'> & Draft
export type ChangeBody = Omit<Change, 'repeat'> & { repeat: string; isUpdateTime: boolean }

/** Whoever did not make the event can only comment on it. */
export function change(event: Event, by: Person, body: ChangeBody) {
  event.comment = body.comment
  if (event.createdBy !== by.username) return
  const { description, location, level, result, code, name } = body
  // That one day of a series is over says nothing of those to come.
  const status = isSeries(event) && isPast(body) ? event.status : (body.status ?? event.status)
  if (status === 'DONE' && event.status !== 'DONE') event.updatedDate = instant(new Date())
  Object.assign(event, { description, location, level, result, code, name, status })
  event.repeat = Number(body.repeat)
  if (body.isUpdateTime) {
    // A series keeps its first day and takes the new time of day.
    const days = isSeries(event) ? dayjs(dayOf(body.start)).diff(dayOf(event.start), 'day') : 0
    event.start = instant(dayjs(body.start).subtract(days, 'day'))
    event.end = instant(dayjs(body.end).subtract(days, 'day'))
  }
  if (!event.idEventAssign) assign(event, body.hrsCodeAssigns ?? [])
}

export function remove(event: Event, by: Person) {
  if (event.createdBy !== by.username) refuse('Bạn không có quyền xoá lịch này')
  events = events.filter(({ id, idRoot, idEventAssign }) => ![id, idRoot, idEventAssign].includes(event.id))
}

export type Reply = Naming & { status: string; reason?: string }

/** A job that cannot be answered is told of in an answer that is a success by its status. */
export function reply(job: Event, by: Person, { status, reason }: Reply) {
  if (job.owner !== by) return { error: 'Công việc này không được giao cho bạn' }
  if (job.status !== 'WAIT') return { error: 'Công việc này đã được phản hồi' }
  Object.assign(job, { status, reason })
  const source = events.find(({ id }) => id === job.idEventAssign)
  const answer = status === 'REJECT' ? 'đã từ chối' : 'đã nhận'
  if (source) tell(source.owner, 'ASSIGN_REPLY', `${by.fullName} ${answer}: ${job.description}. `, source)
  return {}
}
