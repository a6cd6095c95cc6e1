import { useEffect } from 'react'
import { useAppNavigation } from './navigation'
import { useScreenBackKey } from './useScreenBackKey'

/** While `busy` is true, the back key and the browser's back button can't close the screen. */
export function usePreventLeaving(busy: boolean) {
  const navigation = useAppNavigation()
  useScreenBackKey(() => busy)
  useEffect(() => {
    if (!busy) return
    return navigation.addListener('beforeRemove', event => {
      // The screen can still close itself, for example after saving. Navigation actions from the screen
      // itself have a `source`.
      if (!event.data.action.source) event.preventDefault()
    })
  }, [busy, navigation])
}
