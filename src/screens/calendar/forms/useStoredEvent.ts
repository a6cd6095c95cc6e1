import { useState } from 'react'
import type { AppError } from '#/api/appError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { clearData, setData } from '#/screens/calendar/createCalendarSlice'
import { loadEvent } from '#/screens/calendar/loadEvent'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'

/** The event that its opener has put into the store, loaded anew unless the opener has just done so. */
export function useStoredEvent(isLoaded: boolean) {
  const event = useAppSelector(state => state.createCalendarState)
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.CALENDAR_SME)?.rsid ?? ''
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const [loading, setLoading] = useState(!isLoaded)

  useEffectOnce(() => {
    if (isLoaded) return
    // The store may hold another event by the time that the answer of a closed screen arrives.
    let isOpen = true
    loadEvent(event, rsId)
      .then(
        loaded => isOpen && dispatch(setData(loaded)),
        ({ message }: AppError) => isOpen && showDialog(errorDialog(message)),
      )
      .finally(() => isOpen && setLoading(false))
    return () => {
      isOpen = false
    }
  })

  const leave = () => navigation.navigate('AppTab')
  return {
    event,
    rsId,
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
