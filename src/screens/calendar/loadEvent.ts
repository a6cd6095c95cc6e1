/*
 * Fetches an event by its `id` or, without one, by its series and times. An event with neither
 * comes back unchanged, and a failed request rejects for the caller to handle.
 */
import { invalidResponseError } from '#/api/appError'
import type { Permission } from '#/api/loginTypes'
import { calendarApi } from './calendarApi'
import type { CalendarEventDetail } from './calendarTypes'

/** Loads the newest version of a calendar event. */
export async function loadEvent(
  event: CalendarEventDetail,
  permission: Permission,
): Promise<CalendarEventDetail> {
  const { id, idRoot, startRaw, endRaw } = event
  if (!id && !idRoot) return event
  const now = new Date().toISOString()
  const loaded = id
    ? await calendarApi.getDetailRMByCBQL(id, permission)
    : await calendarApi.getDetailRMByCBQL_EVENT_LOOP({
        idRoot: idRoot ?? '',
        ...permission,
        startDate: startRaw || now,
        endDate: endRaw || now,
      })
  if (!loaded.id && !loaded.idRoot) throw invalidResponseError()
  // Keeps the server's times as the raw ones, which the form prefers over `start` and `end`.
  return { ...loaded, startRaw: loaded.start, endRaw: loaded.end }
}
