import type { CalendarEventDetail } from './calendarTypes'

/** An RM who carries out an activity, with the answer to it where there is one. */
export type Performer = {
  code?: string | null
  fullName?: string | null
  hrsCode?: string | null
  /** "WAIT", "REJECT" or, once accepted, another one. */
  status?: string | null
  /** Why the activity was refused. */
  reason?: string | null
}

/** Everybody to whom an event is assigned, then the RM in whose calendar it stands. */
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
