import { useNavigationState, useRoute } from '@react-navigation/native'
import type { RootRoutes } from './navigation'

/** Returns false if the same screen is open again above this one, for example for another customer. */
export function useIsTopmostOfRoute() {
  const { key, name } = useRoute()
  return useNavigationState<RootRoutes, boolean>(
    ({ routes }) => routes.findLast(route => route.name === name)?.key === key,
  )
}
