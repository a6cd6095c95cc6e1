import { asList, asRecord, asSent, asText, maybe, maybeText } from '#/api/readers'

/** Of an event, a series or a to-do; it goes back to the server as it came. */
export type EventId = string | number

/** Who carries out an event, and how he has answered. */
const assignee = {
  /** "NEW", "DONE", "WAIT", "REJECT" or another one of the server's */
  status: maybeText,
  reason: maybeText,
  userCode: maybeText,
  fullNameUser: maybeText,
  userHrsCode: maybeText,
}

export const asEvent = asRecord({
  ...assignee,
  /** Empty for an occurrence of a series that has no record of its own; `idRoot` and its times name it. */
  id: asSent,
  /** The series that the event belongs to. */
  idRoot: asSent,
  name: maybeText,
  description: maybeText,
  location: maybeText,
  /** A view may have cut these two to the day that it shows. */
  start: maybeText,
  end: maybeText,
  /** "HIGH", "MEDIUM" or "LOW" */
  level: maybeText,
  /** "CALENDAR" or "HD" */
  type: maybeText,
  /** The kind of activity. */
  code: maybeText,
  repeat: asSent,
  result: maybeText,
  comment: maybeText,
  /** The login name of whoever made it. */
  createdBy: maybeText,
  listEventAssigns: maybe(asList(asRecord(assignee))),
  /** Set when the event is a job given to the user. */
  idEventAssign: asSent,
  leadCode: maybeText,
  leadName: maybeText,
  customerCode: maybeText,
  customerName: maybeText,
  updatedDate: maybeText,
})

/** One calendar event or assigned job; dates stay the texts that the server or the caller gives. */
export type CalendarEventDetail = ReturnType<typeof asEvent> & {
  /** The server's own start and end. */
  startRaw?: string | null
  endRaw?: string | null
}

/** What the to-do panel lists: a to-do, or one of the listed events. */
export type TodoEntry = CalendarEventDetail & {
  /** Its key in the views; a new one at every load where it has no id. */
  idView: string
}

export type ListedCalendarEvent = TodoEntry & {
  /** What the views colour by: the server's status, or "EXPIRED". */
  statusClient?: string | null
}

export const asManagerCalendarRow = asRecord({ rmName: asText, rmCode: asText, listEvent: asList(asEvent) })

export type ManagerCalendarRow = { rmName: string; rmCode: string; listEvent: ListedCalendarEvent[] }

export const asTodo = asRecord({
  id: asSent,
  subject: maybeText,
  description: maybeText,
  createdAt: maybeText,
  dueDate: maybeText,
  level: maybeText,
  refStatus: maybeText,
  updatedAt: maybeText,
  /** "TD" */
  type: maybeText,
})

export type TodoListItem = ReturnType<typeof asTodo>

export const asManagedRm = asRecord({ rmCode: asText, rmName: asText, hrsCode: asText })

export type ManagedRmEntry = ReturnType<typeof asManagedRm>

export type CalendarListRequest = {
  rsId: string
  scope: 'VIEW'
  /** Whose events; those of everybody when empty. */
  hrsCode: string[]
  pageNumber: number
  pageSize: number
  /** Only this kind of activity. */
  code?: string
  /** The code of a status in `TYPE_CALENDAR` */
  status: number
  startDate: string
  endDate: string
}

export type TodoListQuery = { search: ''; page: 0; type: 'TD'; rsId: string; scope: 'VIEW' }

export type CalendarLoadResult = {
  dataTodo: TodoEntry[]
  dataEvent: ListedCalendarEvent[]
  calendarManagerData: ManagerCalendarRow[]
  totalPages: number
}

export type CalendarCreateItem = {
  description: string
  location: string
  code: string
  name: string
  start: string
  end: string
  level: string
  repeat: number
  hrsCodeAssigns: string[]
  leadCode?: string | null
  leadName?: string | null
  customerCode?: string | null
  customerName?: string | null
  rsId?: string
  scope?: 'VIEW'
}

/** An RM's answer to a job: the job, its new status and, for a refusal, the reason. */
export type JobReplyBody = Pick<
  CalendarEventDetail,
  | 'id'
  | 'idRoot'
  | 'name'
  | 'description'
  | 'location'
  | 'start'
  | 'end'
  | 'userCode'
  | 'fullNameUser'
  | 'level'
  | 'type'
  | 'createdBy'
  | 'code'
  | 'listEventAssigns'
  | 'result'
  | 'idEventAssign'
> & { status: 'NEW' | 'REJECT'; repeat: string; commentProps?: string | null; reason?: string }

export type CalendarUpdateBody = {
  description: string
  isUpdateTime: boolean
  location: string
  start: string
  end: string
  level: string
  result: string
  code: string
  name: string
  repeat: string
  status: string
  comment: string
  scope: 'VIEW'
  rsId: string
  hrsCodeAssigns: string[]
  idRoot?: EventId
  id?: EventId
}

/** Names an event, or an occurrence of a series by its times. */
export type CalendarDeleteBody = { idRoot?: EventId; start?: string; end?: string; id?: EventId }
