import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { publish } from '#/utils/pubSub'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsMounted } from '#/utils/useIsMounted'
import type { CalendarEventDetail } from '../calendarTypes'
import { clearData, setData } from '../createCalendarSlice'
import { loadEvent } from '../loadEvent'

export type FormOpening = {
  /** The calendar event as it was when the form opened. */
  opened: CalendarEventDetail
  /** True if the form was opened from a notification. The calendar event is already loaded then. */
  isLoaded: boolean
  isOneDayOfSeries: boolean
}

/**
 * Returns this screen's calendar event, even while another screen is in front and the store contains a
 * different event.
 */
export function useOpenedEvent() {
  const { params } = useRoute()
  const getState = useGetState()
  const dispatch = useAppDispatch()
  const isInFront = useIsFocused()
  // Read the calendar event from the store again when `params` changes. Opening a notification about this
  // event updates the store and `params`.
  const [opened] = useStateFromProp(params, () => getState().createCalendarState)
  useEffect(() => {
    if (isInFront) dispatch(setData(opened))
  }, [dispatch, isInFront, opened])
  return opened
}

export function useFormOpening(): FormOpening {
  const { params } = useRoute<RouteProp<RootRoutes, 'CheckJob' | 'UpdateCalendar'>>()
  return {
    opened: useOpenedEvent(),
    isLoaded: !!params?.notification,
    isOneDayOfSeries: params?.edit === 'one',
  }
}

/** Loads the newest version of the calendar event that the form shows, unless it is already loaded. */
export function useNewestEvent({ opened, isLoaded }: FormOpening) {
  const permission = usePermission(AppConstants.RS_NAME.CALENDAR_SME)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const isOpen = useIsMounted()
  const [loaded, setLoaded] = useState<CalendarEventDetail>()
  const [loading, setLoading] = useState(!isLoaded)
  const [isDeleted, setIsDeleted] = useState(false)
  const event = isLoaded ? opened : (loaded ?? opened)

  useEffectOnce(() => {
    if (isLoaded) return
    loadEvent(opened, permission)
      .then(setLoaded, reason => {
        const { code, message } = toAppError(reason)
        if (code === AppConstants.API_STATUS_CODE.NOT_FOUND) {
          setIsDeleted(true)
          publish('EVENT_DELETED')
        }
        if (isOpen()) showDialog(errorDialog(message))
      })
      .finally(() => setLoading(false))
  })

  // If this screen has already closed, `navigate` could close other screens.
  const leave = () => isOpen() && navigation.navigate('AppTab')
  return {
    event,
    rsId: permission.rsId,
    loading,
    /** True if loading has ended, and the calendar event has an id and hasn't been deleted. */
    isReady: !loading && !isDeleted && (!!event.id || !!event.idRoot),
    leave,
    close: () => {
      leave()
      dispatch(clearData())
    },
  }
}
