import { useEffect, useEffectEvent } from 'react'

/**
 * Calls `run` when `isSet` is or becomes true, for example to reload a list. Clears the flag first, so that
 * it can be set again while the list is still loading.
 */
export function useFlagEffect(isSet: boolean, clear: () => void, run: () => void) {
  const clearAndRun = useEffectEvent(() => {
    clear()
    run()
  })
  useEffect(() => {
    if (isSet) clearAndRun()
  }, [isSet])
}
