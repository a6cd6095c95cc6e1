import { asList, asRecord, asText, asTextOrNumber, maybe, maybeText } from '#/api/readers'

/** Id of an event, a series or a to-do. It is sent back to the server unchanged. */
export type EventId = string | number

/** The user who carries out an event, and their reply. */
const assignee = {
  /** "NEW", "DONE", "WAIT", "REJECT" or another status of the server. */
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
   * Calendar views may shorten `start` and `end` to a single day. `startRaw` and `endRaw` contain the full
   * times.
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
  /** Login name of the assignee, or of the creator if the event isn't assigned. */
  createdBy: maybeText,
  listEventAssigns: maybe(asList(asRecord(assignee))),
  /** Only set if a user assigned this event to another user. */
  idEventAssign: asTextOrNumber,
  leadCode: maybeText,
  leadName: maybeText,
  customerCode: maybeText,
  customerName: maybeText,
  updatedDate: maybeText,
})

/** An event or an assigned job. `start` and `end` come from the server, or are ISO strings set by the app. */
export type CalendarEventDetail = ReturnType<typeof asEvent> & {
  /** `start` and `end` as the server sent them. */
  startRaw?: string | null
  endRaw?: string | null
}

/** An entry of the to-do panel: a to-do or an event. */
export type TodoEntry = CalendarEventDetail & {
  /** Key for rendering lists. Without an `id`, it is a new random value after each load. */
  idView: string
}

export type ListedCalendarEvent = TodoEntry & {
  /** The status that determines the colour: the server's status, or "EXPIRED". */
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
  /** Always "TD" (to-do). */
  type: maybeText,
})

export type TodoListItem = ReturnType<typeof asTodo>

export const asManagedRm = asRecord({ rmCode: asText, rmName: asText, hrsCode: asText })

export type ManagedRmEntry = ReturnType<typeof asManagedRm>

export type CalendarListRequest = {
  rsId: string
  scope: 'VIEW'
  /**
   * Codes of the RMs whose events are loaded. If the list is empty, the events of all the manager's RMs are
   * loaded.
   */
  hrsCode: string[]
  pageNumber: number
  pageSize: number
  /** Code of an activity type. If omitted, events of all types are loaded. */
  code?: string
  /** A status code from `TYPE_CALENDAR`. */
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

/** An RM's reply to an assigned job. Contains the job, its new status and, if rejected, the reason. */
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

/** Identifies the event to delete. An event of a series has an `idRoot`, a start and an end. */
export type CalendarDeleteBody = { idRoot?: EventId; start?: string; end?: string; id?: EventId }
