import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { CalendarCreateItem, CalendarEventDetail } from '../calendarTypes'
import { type Performer, performersOf } from '../performersOf'
import type { CalendarActivityKind } from '../useActivityKinds'

export const { HIGH, MEDIUM } = AppConstants.PRIORITY_ACTIVITY
export const NO_REPEAT = '0'

/** Values of an activity form. `start` and `end` are date strings, or "" if no date is selected. */
export type ActivityValues = {
  /** Code of the activity type. */
  code: string
  start: string
  end: string
  /** A value from `REPEAT_CONFIG`. */
  repeat: string
  level: string
  description: string
  location: string
  performers: readonly Performer[]
}

/** An activity that isn't on the server yet. Its `id` is only used in the app. */
export type PlannedActivity = ActivityValues & { id: string }

export const valuesOf = (event: CalendarEventDetail): ActivityValues => ({
  code: event.code ?? '',
  start: event.startRaw || event.start || '',
  end: event.endRaw || event.end || '',
  repeat: String(event.repeat || NO_REPEAT),
  level: event.level || MEDIUM,
  description: event.description ?? '',
  location: event.location ?? '',
  performers: performersOf(event),
})

export const isOneDay = ({ start, end }: ActivityValues) =>
  start !== '' && end !== '' && dayjs(start).isSame(end, 'day')

export const hasNewTimes = ({ start, end }: Partial<ActivityValues>) =>
  start !== undefined || end !== undefined

/** Returns the activity's repeat option. Only activities that start and end on the same day can repeat. */
export const repeatOf = (activity: ActivityValues) => (isOneDay(activity) ? activity.repeat : NO_REPEAT)

/** True if the user hasn't entered any times, description or location. */
export const isBlank = ({ start, end, description, location }: ActivityValues) =>
  !start && !end && !description.trim() && !location.trim()

/** The customer or lead that an activity is about. */
export type Party = Pick<CalendarEventDetail, 'leadCode' | 'leadName' | 'customerCode' | 'customerName'>

export function toCreateItem(
  activity: PlannedActivity,
  kinds: readonly CalendarActivityKind[],
  party: Party,
  rsId: string,
): CalendarCreateItem {
  return {
    description: activity.description.trim(),
    location: activity.location.trim(),
    code: activity.code,
    name: kinds.find(({ value }) => value === activity.code)?.label ?? '',
    start: activity.start,
    end: activity.end,
    level: activity.level,
    repeat: Number(repeatOf(activity)),
    hrsCodeAssigns: activity.performers.map(({ hrsCode }) => hrsCode ?? ''),
    leadCode: party.leadCode || null,
    leadName: party.leadName || null,
    customerCode: party.customerCode || null,
    customerName: party.customerName || null,
    rsId,
    scope: 'VIEW',
  }
}
