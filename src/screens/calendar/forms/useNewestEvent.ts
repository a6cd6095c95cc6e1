import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useHandedOver } from '#/components/fields/useStateFromProp'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsOpen } from '#/utils/useIsMounted'
import type { CalendarEventDetail } from '../calendarTypes'
import { clearData, setData } from '../createCalendarSlice'
import { loadEvent } from '../loadEvent'

export type Opening = {
  /** The event as its opener knew it. */
  opened: CalendarEventDetail
  /** Whether the opener has just loaded it. */
  isLoaded: boolean
  isOneDayOfSeries: boolean
}

/**
 * The event that a screen was opened for. A notice may hand it over anew, or put its own into the store, for a screen
 * above this one; the store has it back when this one is in front again.
 */
export function useOpenedEvent() {
  const { params } = useRoute()
  const getState = useGetState()
  const dispatch = useAppDispatch()
  const isInFront = useIsFocused()
  const [opened] = useHandedOver(params, () => getState().createCalendarState)
  useEffect(() => {
    if (isInFront) dispatch(setData(opened))
  }, [dispatch, isInFront, opened])
  return opened
}

/** What a form was opened for. */
export function useOpening(): Opening {
  const { params } = useRoute<RouteProp<RootRoutes, 'CheckJob' | 'UpdateCalendar'>>()
  return {
    opened: useOpenedEvent(),
    isLoaded: !!params?.notification,
    isOneDayOfSeries: params?.edit === 'one',
  }
}

/** The event of an opening as the server has it. */
export function useStoredEvent({ opened, isLoaded }: Opening) {
  const permission = usePermission(AppConstants.RS_NAME.CALENDAR_SME)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const isOpen = useIsOpen()
  const [loaded, setLoaded] = useState<CalendarEventDetail>()
  const [loading, setLoading] = useState(!isLoaded)
  const event = isLoaded ? opened : (loaded ?? opened)

  useEffectOnce(() => {
    if (isLoaded) return
    loadEvent(opened, permission)
      .then(setLoaded, error => isOpen() && showDialog(errorDialog(toAppError(error).message)))
      .finally(() => setLoading(false))
  })

  // The end of a save leaves alone an event that was opened meanwhile.
  const leave = () => isOpen() && navigation.navigate('AppTab')
  return {
    event,
    rsId: permission.rsId,
    loading,
    /** Whether it can be sent: the server must be able to tell which event is meant. */
    isReady: !loading && (!!event.id || !!event.idRoot),
    leave,
    close: () => {
      leave()
      dispatch(clearData())
    },
  }
}
