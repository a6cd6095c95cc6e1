import { asList, asRecord, asText, asTextOrNumber, maybe, maybeText } from '#/api/readers'

/** Id of a calendar event, an event series or a to-do. It is sent back to the server unchanged. */
export type EventId = string | number

/** A user who takes part in an event. */
const assignee = {
  /** For example "NEW", "WAIT" (not accepted yet), "REJECT" or "DONE". */
  status: maybeText,
  reason: maybeText,
  userCode: maybeText,
  fullNameUser: maybeText,
  userHrsCode: maybeText,
}

export const asEvent = asRecord({
  ...assignee,
  /** An event of a series may have no id. The server then finds it by `idRoot`, start and end. */
  id: asTextOrNumber,
  /** Id of the series that the event belongs to. */
  idRoot: asTextOrNumber,
  name: maybeText,
  description: maybeText,
  location: maybeText,
  /**
   * Calendar views may change `start` and `end` to fit the event into one day. `startRaw` and `endRaw` keep
   * the original times.
   */
  start: maybeText,
  end: maybeText,
  /** "HIGH", "MEDIUM" or "LOW" */
  level: maybeText,
  /** "CALENDAR" (calendar event), "HD" (activity) or "TD" (to-do). */
  type: maybeText,
  /** Code of the activity type. */
  code: maybeText,
  repeat: asTextOrNumber,
  result: maybeText,
  comment: maybeText,
  /**
   * Login name of the creator. An assignee's copy of the event contains the assignee's login name instead.
   */
  createdBy: maybeText,
  listEventAssigns: maybe(asList(asRecord(assignee))),
  /** Only set in an assignee's copy of a calendar event. */
  idEventAssign: asTextOrNumber,
  leadCode: maybeText,
  leadName: maybeText,
  customerCode: maybeText,
  customerName: maybeText,
  updatedDate: maybeText,
})

/** A calendar event, with fields that this app adds. */
export type CalendarEventDetail = ReturnType<typeof asEvent> & {
  /** `start` and `end` as the server sent them. */
  startRaw?: string | null
  endRaw?: string | null
}

/** An entry of the to-do panel: a to-do or a calendar event. */
export type TodoEntry = CalendarEventDetail & {
  /** Key for rendering lists, because a calendar event may have no `id`. */
  idView: string
  /** The saved version of a to-do, while the list shows changes that are still being saved. */
  saved?: TodoEntry
}

export type ListedCalendarEvent = TodoEntry & {
  /** The calendar event's `status`, or "EXPIRED" if the event is overdue. */
  statusClient?: string | null
}

export const asManagerCalendarRow = asRecord({ rmName: asText, rmCode: asText, listEvent: asList(asEvent) })

export type ManagerCalendarRow = { rmName: string; rmCode: string; listEvent: ListedCalendarEvent[] }

export const asTodo = asRecord({
  id: asTextOrNumber,
  subject: maybeText,
  description: maybeText,
  createdAt: maybeText,
  dueDate: maybeText,
  level: maybeText,
  refStatus: maybeText,
  updatedAt: maybeText,
  /** "TD" (to-do) */
  type: maybeText,
})

export type TodoListItem = ReturnType<typeof asTodo>

export const asManagedRm = asRecord({ rmCode: asText, rmName: asText, hrsCode: asText })

export type ManagedRmEntry = ReturnType<typeof asManagedRm>

export type CalendarListRequest = {
  rsId: string
  scope: 'VIEW'
  /**
   * Employee numbers of the people whose calendar events are loaded. An empty list means all RMs that the
   * user manages.
   */
  hrsCode: string[]
  pageNumber: number
  pageSize: number
  /** Code of an activity type. If omitted, events of all types are loaded. */
  code?: string
  /** Status of the calendar events to load: a code from `TYPE_CALENDAR`. */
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

/** The user's reply to an assigned job. `status` is "NEW" (accepted) or "REJECT" (rejected). */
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

/** Identifies the event to delete. `idRoot`, `start` and `end` are only sent for an event of a series. */
export type CalendarDeleteBody = { idRoot?: EventId; start?: string; end?: string; id?: EventId }
