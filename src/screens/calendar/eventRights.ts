import type { CalendarEventDetail } from './calendarTypes'

/** Returns what a user may do with a calendar event. */
export function eventRights(event: CalendarEventDetail, username: string | null | undefined) {
  // Each assignee gets their own copy of the event, with the assignee as `createdBy`. So assignees count as
  // creators.
  const isCreator = !!username && username === event.createdBy
  const isOpen = isCreator && event.status !== 'REJECT'
  return {
    isCreator,
    canReply: isCreator && event.status === 'WAIT',
    canComplete: isOpen,
    canDelete: isOpen && event.status !== 'DONE' && !event.idEventAssign,
  }
}
