import { useEffect, useEffectEvent } from 'react'
import { useAppNavigation } from './navigation'

/**
 * Asks whether the screen may close, whatever would close it: its own button, the back key or the browser's. What
 * was refused can be made up for with `leave`.
 */
export function useBeforeLeave(mayLeave: (leave: () => void) => boolean) {
  const navigation = useAppNavigation()
  const ask = useEffectEvent(mayLeave)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        const leave = () => navigation.dispatch(event.data.action)
        if (!ask(leave)) event.preventDefault()
      }),
    [navigation],
  )
}
