import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'
import type { CalendarEventDetail } from './calendarTypes'
import { setData } from './createCalendarSlice'
import { eventRights } from './eventRights'

/**
 * Opens an event on its screen, which finds it in the store. A day of a repeating series asks first whether it
 * or the whole series is meant, so that nobody changes or deletes a series by one of its days.
 */
export function useOpenEvent() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const username = useAppUser().getBasiclUserLoginInfo()?.username

  return (event: CalendarEventDetail, { asksForReply = false } = {}) => {
    // A view may show the event cut to one day.
    dispatch(setData({ ...event, start: event.startRaw ?? event.start, end: event.endRaw ?? event.end }))
    const isWaiting = asksForReply && eventRights(event, username).canReply
    navigation.navigate(event.idRoot ? 'PopupCalendar' : isWaiting ? 'CheckJob' : 'UpdateCalendar')
  }
}
