import { useEffect, useEffectEvent } from 'react'

/**
 * Loads whenever a flag in the store is raised. The flag is lowered as the load begins, not when it ends: a
 * search that is started meanwhile raises it again.
 */
export function useReloadFlag(isRaised: boolean, lower: () => void, load: () => void) {
  const reload = useEffectEvent(() => {
    lower()
    load()
  })
  useEffect(() => {
    if (isRaised) reload()
  }, [isRaised])
}
