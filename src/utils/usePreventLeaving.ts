import { useEffect } from 'react'
import { useAppNavigation } from './navigation'
import { useScreenBackKey } from './useScreenBackKey'

/** Prevents the back key, the browser and notifications from closing the screen while `busy` is true. */
export function usePreventLeaving(busy: boolean) {
  const navigation = useAppNavigation()
  useScreenBackKey(() => busy)
  useEffect(() => {
    if (!busy) return
    return navigation.addListener('beforeRemove', event => {
      // Actions without a `source` come from the back key, the browser or a notification.
      if (!event.data.action.source) event.preventDefault()
    })
  }, [busy, navigation])
}
