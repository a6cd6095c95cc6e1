import { apiClient, type Query } from '#/api/apiClient'
import { createAppError } from '#/api/createAppError'
import { ApiEndpoints } from '#/api/endpoints'
import { withId } from '#/api/withId'
import type {
  CalendarCreateItem,
  CalendarDeleteBody,
  CalendarEventDetail,
  CalendarListRequest,
  CalendarUpdateBody,
  EventDTO,
  JobReplyBody,
  ManagedRmEntry,
  ManagerCalendarRow,
  TodoListItem,
  TodoListQuery,
} from './calendarTypes'

const { MS_ACTIVITY, MS_RELATIONSHIP, MS_RM_PROFILE } = ApiEndpoints

/** An occurrence of a repeating series, which has no id of its own. */
export type EventLoopQuery = {
  idRoot: string
  rsId: string
  scope: string
  startDate: string
  endDate: string
}

export type RepeatNotificationBody = {
  id: string
  idRoot: string
  isPushDueDate: number
  isPushOutOfDate: number
  start: string
}

/** The branch's RMs as the pickers list them. */
export type BranchRm = { code: string; fullName: string; hrsCode: string }

/** Some services answer a failure as a success with an `error` in it. */
export async function refuseError<Answer>(call: Promise<Answer>) {
  const answer = await call
  const error = typeof answer === 'object' && answer !== null && 'error' in answer && answer.error
  if (error) throw createAppError('API_ERROR', new Error(String(error)))
  return answer
}

export const calendarApi = {
  getTodoList: (query: TodoListQuery) =>
    apiClient.get<{ content?: TodoListItem[] | null }>(MS_RELATIONSHIP.TODO_LIST, query),

  CheckJobCalendarEvent: (reply: JobReplyBody) =>
    refuseError(apiClient.post(MS_ACTIVITY.CALENDAR_EVENT_CHECK_JOB, reply)),

  CheckJobOneCalendarEvent: (reply: JobReplyBody) =>
    refuseError(apiClient.post(MS_ACTIVITY.CALENDAR_ONE_EVENT_CHECK_JOB, reply)),

  deleteCalendarEvent: (id: string) => apiClient.delete(withId(MS_ACTIVITY.CALENDAR_EVENT, id)),

  completeCalendarEvent: (id: string) => apiClient.get(withId(MS_ACTIVITY.COMPLETE_CALENDAR, id)),

  createCalendar: (events: CalendarCreateItem[]) =>
    refuseError(apiClient.post(MS_ACTIVITY.CREATE_CALENDAR_EVENT, events)),

  getCalendarListManager: (request: CalendarListRequest) =>
    apiClient.post<{ content: ManagerCalendarRow<EventDTO>[]; totalPages: number }>(
      MS_ACTIVITY.GET_CALENDAR_EVENT_MANAGER,
      request,
    ),

  updateCalendarEventV2: (event: CalendarUpdateBody) =>
    apiClient.post(MS_ACTIVITY.UPDATE_CALENDAR_EVENT, event),

  updateOneCalendarEventV2: (event: CalendarUpdateBody) =>
    apiClient.post(MS_ACTIVITY.UPDATE_ONE_CALENDAR_EVENT, event),

  deleteCalendarEventV2: (event: CalendarDeleteBody) => apiClient.post(MS_ACTIVITY.CALENDAR_EVENT_V2, event),

  deleteOneCalendarEventV2: (event: CalendarDeleteBody) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_ONE_EVENT_V2, event),

  getListRMByCBQL: (query: { rsId: string; scope: string }) =>
    apiClient.get<{ content?: ManagedRmEntry[] }>(MS_RM_PROFILE.FIND_ALL_RM_BY_CBQL, query),

  getDetailRMByCBQL: (id: string, query: Query) =>
    apiClient.get<CalendarEventDetail>(withId(MS_ACTIVITY.CALENDAR_DETAIL, id), query),

  getDetailRMByCBQL_EVENT_LOOP: (occurrence: EventLoopQuery) =>
    apiClient.post<CalendarEventDetail>(MS_ACTIVITY.CALENDAR_DETAIL_EVENT_LOOP, occurrence),

  getListRMByCBQLV2: () => apiClient.get<BranchRm[]>(MS_RM_PROFILE.FIND_ALL_RM_CBQL_V2),

  repeatNotification: (body: RepeatNotificationBody) => apiClient.post(MS_ACTIVITY.REPEAT_NOTIFICATION, body),
}
