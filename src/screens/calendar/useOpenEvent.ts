import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import type { CalendarEventDetail } from './calendarTypes'
import { setData } from './createCalendarSlice'
import { eventRights } from './eventRights'

/**
 * Returns a function that opens an event. For a repeating event, a dialog first asks whether to open one
 * occurrence or the whole series.
 */
export function useOpenEvent() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const username = useAppUser().getBasiclUserLoginInfo()?.username

  return (event: CalendarEventDetail, { opensReplyForm = false } = {}) => {
    // Pass the original start and end, because a calendar view may have cut the event to one day.
    dispatch(setData({ ...event, start: event.startRaw ?? event.start, end: event.endRaw ?? event.end }))
    const isWaiting = opensReplyForm && eventRights(event, username).canReply
    navigation.navigate(event.idRoot ? 'PopupCalendar' : isWaiting ? 'CheckJob' : 'UpdateCalendar')
  }
}
