import type { CalendarEventDetail } from './calendarTypes'

/** What a user may do with an event besides reading it. */
export function eventRights(event: CalendarEventDetail, username: string | null | undefined) {
  const isCreator = !!username && username === event.createdBy
  const isOpen = isCreator && event.status !== 'REJECT'
  return {
    isCreator,
    /** A job that waits for the user's answer. */
    canReply: isCreator && event.status === 'WAIT',
    canComplete: isOpen,
    canDelete: isOpen && event.status !== 'DONE' && !event.idEventAssign,
  }
}
