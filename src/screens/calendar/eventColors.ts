import { COLORS } from '#/theme/tokens'
import type { ListedCalendarEvent } from './calendarTypes'

type Event = Pick<ListedCalendarEvent, 'statusClient'>

const waiting = { ground: COLORS.primaryColorWAIT, text: COLORS.primaryColorDark50 }
const open = { ground: COLORS.blueNotDone, text: COLORS.blueCustom }

const looks: Record<string, { ground: string; text: string }> = {
  DONE: { ground: COLORS.tealDone, text: COLORS.tealCustom },
  EXPIRED: { ground: COLORS.redExpired, text: COLORS.redCustom },
  WAIT: waiting,
  REJECT: waiting,
}

const lookOf = ({ statusClient }: Event) => looks[statusClient ?? ''] ?? open

/** The colours in which every view shows an event's status. */
export const getColorForEventPosition = (event: Event) => lookOf(event).ground
export const getColorTextForEventPosition = (event: Event) => lookOf(event).text
