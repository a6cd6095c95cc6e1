import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { ManagedRmEntry } from './calendarSlice'
import type { CalendarEventDetail } from './createCalendarSlice'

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

export const calendarApi = {
  getListRMByCBQL: (query: { rsId: string; scope: string }) =>
    apiClient.get<{ content?: ManagedRmEntry[] }>(ApiEndpoints.MS_RM_PROFILE.FIND_ALL_RM_BY_CBQL, query),

  getDetailRMByCBQL: (id: string, query: Query) =>
    apiClient.get<CalendarEventDetail>(
      `${ApiEndpoints.MS_ACTIVITY.CALENDAR_DETAIL}/${encodeURIComponent(id)}`,
      query,
    ),

  getDetailRMByCBQL_EVENT_LOOP: (body: EventLoopQuery) =>
    apiClient.post<CalendarEventDetail>(ApiEndpoints.MS_ACTIVITY.CALENDAR_DETAIL_EVENT_LOOP, body),

  repeatNotification: (body: RepeatNotificationBody) =>
    apiClient.post(ApiEndpoints.MS_ACTIVITY.REPEAT_NOTIFICATION, body),
}
