/*
 * Picks the background and text colours of a calendar event. Both exported functions go through
 * the same lookup by `statusClient`, the status that can also be "EXPIRED", so the two colours
 * always belong together.
 */
import { COLORS } from '#/theme/tokens'
import type { ListedCalendarEvent } from './calendarTypes'

type Event = Pick<ListedCalendarEvent, 'statusClient'>

const waiting = { background: COLORS.primaryColorWAIT, text: COLORS.primaryColorDark50 }
/**
 * Also the fallback for a missing status and for those without an entry below, such as "NEW".
 */
const open = { background: COLORS.blueNotDone, text: COLORS.blueCustom }

const statusColors: Record<string, { background: string; text: string }> = {
  DONE: { background: COLORS.tealDone, text: COLORS.tealCustom },
  EXPIRED: { background: COLORS.redExpired, text: COLORS.redCustom },
  WAIT: waiting,
  REJECT: waiting,
}

/** Background and text colour of a calendar event, by its status. */
const colorsOf = ({ statusClient }: Event) => statusColors[statusClient ?? ''] ?? open

export const getColorForEventPosition = (event: Event) => colorsOf(event).background
export const getColorTextForEventPosition = (event: Event) => colorsOf(event).text
