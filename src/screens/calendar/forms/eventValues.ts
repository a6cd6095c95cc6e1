/*
 * Combines a stored event with the user's edits, for display and for sending. `addChange` collects
 * the edits, and `withChanges` lays them over the event. `toUpdateBody` starts from that same
 * merge, so the values sent match those in the form, while `toDeleteBody` ignores edits.
 */
import type { BasicUserInfo } from '#/api/loginTypes'
import type { CalendarDeleteBody, CalendarEventDetail, CalendarUpdateBody } from '../calendarTypes'
import { type ActivityValues, hasNewTimes, repeatOf, valuesOf } from './activityValues'

const DONE = 'DONE'

export type EventValues = ActivityValues & { result: string; comment: string; isDone: boolean }

/** The fields that the user has changed. */
export type EventChanges = Partial<EventValues>

export function withChanges(event: CalendarEventDetail, changes: EventChanges): EventValues {
  // `changes` comes last so that an edit replaces the stored value, even if the edit is an empty
  // string or `false`.
  const values = {
    ...valuesOf(event),
    result: event.result ?? '',
    comment: event.comment ?? '',
    isDone: event.status === DONE,
    ...changes,
  }
  // With untouched times the stored option stays, even for an event over several days. After a
  // time change, '2' becomes '0' if the start and end fall on different days.
  return { ...values, repeat: hasNewTimes(changes) ? repeatOf(values) : values.repeat }
}

/** Adds `part` to the user's changes. Changing the event's times also resets its repeat option. */
export function addChange(
  event: CalendarEventDetail,
  changes: EventChanges,
  part: EventChanges,
): EventChanges {
  // The reset comes last, so it also beats a `repeat` within `part`. It restores the stored
  // option, not '0', so moving the end back to the start's day brings the repetition back.
  return { ...changes, ...part, ...(hasNewTimes(part) && { repeat: valuesOf(event).repeat }) }
}

type Context = { rsId: string; labelOf: (code: string) => string; user: BasicUserInfo | undefined }

export function toUpdateBody(
  event: CalendarEventDetail,
  changes: EventChanges,
  { rsId, labelOf, user }: Context,
): CalendarUpdateBody {
  const values = withChanges(event, changes)
  const { performers } = values
  // Reopening a finished event gives 'NEW'; any other status is sent back as it was.
  const openStatus = event.status === DONE ? 'NEW' : (event.status ?? '')
  // The name is looked up only if the code was edited, which keeps the stored name of a type that
  // is no longer known. An empty performer list becomes the current user.
  return {
    description: values.description,
    isUpdateTime: hasNewTimes(changes),
    location: values.location,
    start: values.start,
    end: values.end,
    level: values.level,
    result: values.result,
    code: values.code,
    name: changes.code === undefined ? (event.name ?? '') : labelOf(changes.code),
    repeat: values.repeat,
    status: values.isDone ? DONE : openStatus,
    comment: values.comment,
    scope: 'VIEW',
    rsId,
    hrsCodeAssigns:
      performers.length > 0 ? performers.map(({ hrsCode }) => hrsCode ?? '') : [user?.hrsCode ?? ''],
    ...(event.idRoot && { idRoot: event.idRoot }),
    ...(event.id && { id: event.id }),
  }
}

export function toDeleteBody(event: CalendarEventDetail): CalendarDeleteBody {
  const { start, end } = valuesOf(event)
  // The times go along only with an `idRoot`, where they tell which occurrence is meant.
  return {
    ...(event.idRoot && { idRoot: event.idRoot, start, end }),
    ...(event.id && { id: event.id }),
  }
}
