/*
 * Wraps the calendar, to-do and RM endpoints in functions that check or convert each response
 * before callers see it. Reading calls pass the answer through a reader that gives it a type.
 * Calls that create, change, answer or delete events pass it through an error check instead,
 * because a success status alone doesn't prove that they worked.
 */
import { apiClient, type Query } from '#/api/apiClient'
import { appError, invalidResponseError } from '#/api/appError'
import { ApiEndpoints } from '#/api/endpoints'
import { asCount, asList, asNothing, asPage, asRecord, asText, maybe } from '#/api/readers'
import { withId } from '#/api/withId'
import { AppConstants } from '#/utils/constants'
import {
  asEvent,
  asManagedRm,
  asManagerCalendarRow,
  asTodo,
  type CalendarCreateItem,
  type CalendarDeleteBody,
  type CalendarListRequest,
  type CalendarUpdateBody,
  type EventId,
  type JobReplyBody,
  type TodoListQuery,
} from './calendarTypes'

const { MS_ACTIVITY, MS_RELATIONSHIP, MS_RM_PROFILE } = ApiEndpoints

/** Query for one occurrence of a repeating event. Used if the occurrence has no id of its own. */
export type EventLoopQuery = {
  /**
   * The id of the repeating event, as the occurrence itself has none. The dates below tell which
   * occurrence is meant.
   */
  idRoot: EventId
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

/** An RM of the user's branch. */
const asBranchRm = asRecord({ code: asText, fullName: asText, hrsCode: asText })

/**
 * The content may be absent from a page, so callers have to handle a missing list as well as an
 * empty one.
 */
const asCalendarPage = asRecord({ content: maybe(asList(asManagerCalendarRow)), totalPages: asCount })

/** Reads a single event. The response may be empty if the event has been deleted. */
function asStoredEvent(answer: unknown) {
  // The spread comes first, so that the not-found code replaces the code of the general error.
  // Callers can then tell an event that is gone from a response that can't be read.
  if (!answer) throw { ...invalidResponseError(), code: AppConstants.API_STATUS_CODE.NOT_FOUND }
  return asEvent(answer)
}

/** Throws if a response contains an `error`. The calendar services can send errors with a success status. */
export function throwIfError(answer: unknown) {
  // The null check is needed because typeof null is also "object", and the in operator throws on
  // null. A falsy error, such as null or an empty string, doesn't count as an error.
  const error = typeof answer === 'object' && answer !== null && 'error' in answer && answer.error
  // An error text is passed on, so { error: "Busy" } throws appError("Busy"). An error of another
  // type, such as an object, has no text to show and gives the general invalid response error.
  if (error) throw typeof error === 'string' ? appError(error) : invalidResponseError()
}

/**
 * The functions that end in throwIfError resolve to undefined, since it returns nothing. Callers
 * that need the changed event have to load it again.
 */
export const calendarApi = {
  getTodoList: (query: TodoListQuery) => apiClient.get(MS_RELATIONSHIP.TODO_LIST, query).then(asPage(asTodo)),

  CheckJobCalendarEvent: (reply: JobReplyBody) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_EVENT_CHECK_JOB, reply).then(throwIfError),

  // The variants with "One" in their name take the same body as their counterparts but use a
  // separate endpoint, so the choice between one occurrence and the series is made by the function
  // called.
  CheckJobOneCalendarEvent: (reply: JobReplyBody) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_ONE_EVENT_CHECK_JOB, reply).then(throwIfError),

  deleteCalendarEvent: (id: EventId) =>
    apiClient.delete(withId(MS_ACTIVITY.CALENDAR_EVENT, id)).then(throwIfError),

  completeCalendarEvent: (id: EventId) =>
    apiClient.get(withId(MS_ACTIVITY.COMPLETE_CALENDAR, id)).then(throwIfError),

  // Takes a list, so several events can be created with one request.
  createCalendar: (events: CalendarCreateItem[]) =>
    apiClient.post(MS_ACTIVITY.CREATE_CALENDAR_EVENT, events).then(throwIfError),

  // Reads data although it is a POST, because the filter is sent as the request body.
  getCalendarListManager: (request: CalendarListRequest) =>
    apiClient.post(MS_ACTIVITY.GET_CALENDAR_EVENT_MANAGER, request).then(asCalendarPage),

  updateCalendarEventV2: (event: CalendarUpdateBody) =>
    apiClient.post(MS_ACTIVITY.UPDATE_CALENDAR_EVENT, event).then(throwIfError),

  updateOneCalendarEventV2: (event: CalendarUpdateBody) =>
    apiClient.post(MS_ACTIVITY.UPDATE_ONE_CALENDAR_EVENT, event).then(throwIfError),

  // Unlike the deletion by id above, this one is a POST that describes the deletion in its body.
  deleteCalendarEventV2: (event: CalendarDeleteBody) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_EVENT_V2, event).then(throwIfError),

  deleteOneCalendarEventV2: (event: CalendarDeleteBody) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_ONE_EVENT_V2, event).then(throwIfError),

  getListRMByCBQL: (query: { rsId: string; scope: string }) =>
    apiClient.get(MS_RM_PROFILE.FIND_ALL_RM_BY_CBQL, query).then(asPage(asManagedRm)),

  getDetailRMByCBQL: (id: EventId, query: Query) =>
    apiClient.get(withId(MS_ACTIVITY.CALENDAR_DETAIL, id), query).then(asStoredEvent),

  // Ends in the same reader as the lookup by id, so an empty answer gives the not-found code in
  // both cases.
  getDetailRMByCBQL_EVENT_LOOP: (occurrence: EventLoopQuery) =>
    apiClient.post(MS_ACTIVITY.CALENDAR_DETAIL_EVENT_LOOP, occurrence).then(asStoredEvent),

  getListRMByCBQLV2: () => apiClient.get(MS_RM_PROFILE.FIND_ALL_RM_CBQL_V2).then(asList(asBranchRm)),

  repeatNotification: (body: RepeatNotificationBody) =>
    apiClient.post(MS_ACTIVITY.REPEAT_NOTIFICATION, body).then(asNothing),
}
