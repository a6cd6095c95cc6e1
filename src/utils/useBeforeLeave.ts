import { useEffect, useEffectEvent } from 'react'
import { useAppNavigation } from './navigation'

/** Calls `mayLeave` before the screen closes. If `mayLeave` returns false, the screen stays open. */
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
