import { type ComponentType, use } from 'react'
import { fetchSharedCode } from '#/platform/sharedCode'

const failures: (() => void)[] = []

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let loaded: Promise<ComponentType> | undefined
  const fetchOnce = () => {
    loaded ??= fetchSharedCode()
      .then(load)
      .catch(error => {
        failures.push(() => {
          loaded = undefined
        })
        throw error
      })
    return loaded
  }
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each route, never while drawing
  return function LazyScreen() {
    const Screen = use(fetchOnce())
    return <Screen />
  }
}

/** Lets the screens whose code did not arrive ask for it again. */
export function forgetFailedScreens() {
  for (const forget of failures.splice(0)) forget()
}
