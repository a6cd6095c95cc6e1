import type { CalendarEventDetail } from './calendarTypes'

/** A person who carries out an activity, and whether they have accepted it. */
export type Performer = {
  code?: string | null
  fullName?: string | null
  hrsCode?: string | null
  /** "WAIT" and "REJECT" mean that the person hasn't accepted the activity. */
  status?: string | null
  /** Why the person rejected the activity. */
  reason?: string | null
}

/** Returns the people assigned to a calendar event, and the user whose calendar contains the event. */
export function performersOf({ listEventAssigns, ...own }: CalendarEventDetail): Performer[] {
  return [...(listEventAssigns ?? []), own].map(
    ({ status, userCode, reason, fullNameUser, userHrsCode }) => ({
      status,
      code: userCode,
      reason,
      fullName: fullNameUser,
      hrsCode: userHrsCode,
    }),
  )
}
