import { useNavigationState, useRoute } from '@react-navigation/native'
import type { RootRoutes } from './navigation'

/** Whether no other screen of the same kind stands above this one, as a notice may open it. */
export function useIsNewestOfKind() {
  const { key, name } = useRoute()
  return useNavigationState<RootRoutes, boolean>(
    ({ routes }) => routes.findLast(route => route.name === name)?.key === key,
  )
}
