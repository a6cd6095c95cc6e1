import { useEffect, useEffectEvent } from 'react'
import { useAppNavigation } from './navigation'

/**
 * Calls `mayLeave` before the screen closes. Return false to keep the screen open. To close it later, call
 * `leave`.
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
