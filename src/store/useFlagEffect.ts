import { useEffect, useEffectEvent } from 'react'

/** When a flag is set, clears the flag and then calls `run`, for example to reload a list. */
export function useFlagEffect(isSet: boolean, clear: () => void, run: () => void) {
  const clearAndRun = useEffectEvent(() => {
    clear()
    run()
  })
  useEffect(() => {
    if (isSet) clearAndRun()
  }, [isSet])
}
