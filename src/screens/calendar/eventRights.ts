import type { CalendarEventDetail } from './calendarTypes'

/** Returns what a user may do with an event. */
export function eventRights(event: CalendarEventDetail, username: string | null | undefined) {
  const isCreator = !!username && username === event.createdBy
  const isOpen = isCreator && event.status !== 'REJECT'
  return {
    isCreator,
    /**
     * True if the user still has to accept or reject the event. If an event is assigned, `createdBy` is the
     * assignee, so `isCreator` is true for the assignee.
     */
    canReply: isCreator && event.status === 'WAIT',
    canComplete: isOpen,
    canDelete: isOpen && event.status !== 'DONE' && !event.idEventAssign,
  }
}
