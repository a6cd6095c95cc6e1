import { useEffect } from 'react'
import { useAppNavigation } from './navigation'
import { useScreenBackKey } from './useScreenBackKey'

/** While `busy`, neither the back key nor the browser's closes the screen; what comes of the wait still may. */
export function useStayWhile(busy: boolean) {
  const navigation = useAppNavigation()
  useScreenBackKey(() => busy)
  useEffect(() => {
    if (!busy) return
    return navigation.addListener('beforeRemove', event => {
      // What a screen does itself names that screen as its source.
      if (!event.data.action.source) event.preventDefault()
    })
  }, [busy, navigation])
}
