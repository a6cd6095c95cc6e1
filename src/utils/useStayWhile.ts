import { useEffect } from 'react'
import { useBackKey } from '#/platform/backKey'
import { useAppNavigation } from './navigation'

/** While `busy`, neither the back key nor the browser's closes the screen; what comes of the wait still may. */
export function useStayWhile(busy: boolean) {
  const navigation = useAppNavigation()
  useBackKey(() => busy)
  useEffect(() => {
    if (!busy) return
    return navigation.addListener('beforeRemove', event => {
      // The browser goes back to a whole earlier state, where a button closes its own screen.
      if (event.data.action.type === 'RESET') event.preventDefault()
    })
  }, [busy, navigation])
}
