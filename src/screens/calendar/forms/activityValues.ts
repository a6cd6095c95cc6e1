import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import type { CalendarCreateItem, CalendarEventDetail } from '../calendarTypes'
import { type Performer, performersOf } from '../performersOf'
import type { CalendarActivityKind } from '../useActivityKinds'

export const { HIGH, MEDIUM } = AppConstants.PRIORITY_ACTIVITY
export const NO_REPEAT = '0'

/** What every form of an activity shows. Dates are the server's texts, or ISO texts once they are picked. */
export type ActivityValues = {
  /** The kind of activity. */
  code: string
  start: string
  end: string
  /** A value of `REPEAT_CONFIG`. */
  repeat: string
  level: string
  description: string
  location: string
  performers: readonly Performer[]
}

/** An activity that is not on the server yet. */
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

/** Only activities of one day repeat. */
export const repeatOf = (activity: ActivityValues) => (isOneDay(activity) ? activity.repeat : NO_REPEAT)

/** Whether nothing is said about the activity yet that would be worth keeping. */
export const isBlank = ({ start, end, description, location }: ActivityValues) =>
  !start && !end && !description.trim() && !location.trim()

/** Whom an activity concerns. */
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
