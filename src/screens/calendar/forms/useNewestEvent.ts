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
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsMounted } from '#/utils/useIsMounted'
import type { CalendarEventDetail } from '../calendarTypes'
import { clearData, setData } from '../createCalendarSlice'
import { loadEvent } from '../loadEvent'

export type FormOpening = {
  /** The event as it was when the form opened. */
  opened: CalendarEventDetail
  /**
   * True if a notification opened the form. The event is then up to date, because it has just been loaded.
   */
  isLoaded: boolean
  isOneDayOfSeries: boolean
}

/**
 * Returns this screen's event. If another screen has replaced the event in the store, the event is restored
 * when the user returns.
 */
export function useOpenedEvent() {
  const { params } = useRoute()
  const getState = useGetState()
  const dispatch = useAppDispatch()
  const isInFront = useIsFocused()
  // If a notification opens the event again, `params` changes and the new version is read from the store.
  const [opened] = useStateFromProp(params, () => getState().createCalendarState)
  useEffect(() => {
    if (isInFront) dispatch(setData(opened))
  }, [dispatch, isInFront, opened])
  return opened
}

/** Returns the event that a form was opened for, and how it was opened. */
export function useFormOpening(): FormOpening {
  const { params } = useRoute<RouteProp<RootRoutes, 'CheckJob' | 'UpdateCalendar'>>()
  return {
    opened: useOpenedEvent(),
    isLoaded: !!params?.notification,
    isOneDayOfSeries: params?.edit === 'one',
  }
}

/** Loads the newest version of the event that a form was opened for, unless it has just been loaded. */
export function useNewestEvent({ opened, isLoaded }: FormOpening) {
  const permission = usePermission(AppConstants.RS_NAME.CALENDAR_SME)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const isOpen = useIsMounted()
  const [loaded, setLoaded] = useState<CalendarEventDetail>()
  const [loading, setLoading] = useState(!isLoaded)
  const event = isLoaded ? opened : (loaded ?? opened)

  useEffectOnce(() => {
    if (isLoaded) return
    loadEvent(opened, permission)
      .then(setLoaded, error => isOpen() && showDialog(errorDialog(toAppError(error).message)))
      .finally(() => setLoading(false))
  })

  // Only leave if this screen is still open. Otherwise, a save that ends late would close the screens that
  // the user has opened since.
  const leave = () => isOpen() && navigation.navigate('AppTab')
  return {
    event,
    rsId: permission.rsId,
    loading,
    /** True if loading has ended and the server knows the event. */
    isReady: !loading && (!!event.id || !!event.idRoot),
    leave,
    close: () => {
      leave()
      dispatch(clearData())
    },
  }
}
