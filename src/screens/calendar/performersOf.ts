import type { CalendarEventDetail } from './calendarTypes'

/** Somebody who carries out an activity, and their reply. */
export type Performer = {
  code?: string | null
  fullName?: string | null
  hrsCode?: string | null
  /** "WAIT" means no reply yet, "REJECT" means rejected. Any other status means accepted. */
  status?: string | null
  /** Why the performer rejected the activity. */
  reason?: string | null
}

/** Returns everybody who takes part in the event. */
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
