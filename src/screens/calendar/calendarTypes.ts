export type EventAssign = {
  status?: string | null
  userCode?: string | null
  reason?: string | null
  fullNameUser?: string | null
  userHrsCode?: string | null
}

/** One calendar event or assigned job; dates stay the texts that the server or the caller gives. */
export type CalendarEventDetail = {
  /** Empty for an occurrence of a series that has no record of its own; `idRoot` and its times name it. */
  id?: string | null
  /** The series that the event belongs to. */
  idRoot?: string | null
  name?: string | null
  description?: string | null
  location?: string | null
  /** A view may have cut these two to the day that it shows. */
  start?: string | null
  end?: string | null
  /** The server's own start and end. */
  startRaw?: string | null
  endRaw?: string | null
  /** "HIGH", "MEDIUM" or "LOW" */
  level?: string | null
  /** "CALENDAR" or "HD" */
  type?: string | null
  /** "NEW", "DONE", "WAIT", "REJECT" or another one of the server's */
  status?: string | null
  /** The kind of activity. */
  code?: string | null
  repeat?: number | string | null
  result?: string | null
  comment?: string | null
  /** The login name of whoever made it. */
  createdBy?: string | null
  userCode?: string | null
  fullNameUser?: string | null
  userHrsCode?: string | null
  listEventAssigns?: EventAssign[] | null
  /** Set when the event is a job given to the user. */
  idEventAssign?: string | null
  reason?: string | null
  leadCode?: string | null
  leadName?: string | null
  customerCode?: string | null
  customerName?: string | null
}

/** An event as lists answer it. */
export type EventDTO = CalendarEventDetail & { updatedDate?: string | null }

export type ListedCalendarEvent = EventDTO & {
  /** The event's key in the views; a new one at every load where it has no id. */
  idView: string
  /** What the views colour by: the server's status, or "EXPIRED". */
  statusClient?: string | null
}

export type ManagerCalendarRow<Event = ListedCalendarEvent> = {
  id: string
  rmName: string
  rmCode: string
  listEvent: Event[]
}

export type TodoListItem = {
  id: string
  subject?: string | null
  description?: string | null
  createdAt?: string | null
  dueDate?: string | null
  level?: string | null
  refStatus?: string | null
  updatedAt?: string | null
  /** "TD" */
  type?: string | null
}

/** What the to-do panel lists: a to-do, or one of the listed events. */
export type TodoEntry = EventDTO & { idView: string }

export type ManagedRmEntry = { rmCode: string; rmName: string; hrsCode: string }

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
  idRoot?: string
  id?: string
}

/** Names an event, or an occurrence of a series by its times. */
export type CalendarDeleteBody = { idRoot?: string; start?: string; end?: string; id?: string }
