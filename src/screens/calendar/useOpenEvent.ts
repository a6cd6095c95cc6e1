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
  const { getBasiclUserLoginInfo } = useAppUser()

  return (event: CalendarEventDetail, { asksForReply = false } = {}) => {
    const { canReply } = eventRights(event, getBasiclUserLoginInfo()?.username)
    dispatch(setData(event))
    if (event.idRoot) navigation.navigate('PopupCalendar')
    else navigation.navigate(asksForReply && canReply ? 'CheckJob' : 'UpdateCalendar')
  }
}
