import { useNavigationState, useRoute } from '@react-navigation/native'
import type { RootRoutes } from './navigation'

/** Returns false if a second copy of this screen is open on top of it, for example for another customer. */
export function useIsTopmostOfRoute() {
  const { key, name } = useRoute()
  return useNavigationState<RootRoutes, boolean>(
    ({ routes }) => routes.findLast(route => route.name === name)?.key === key,
  )
}
