import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
} from '@react-navigation/native'
import type { Screen } from './system/screen'

export function navigate(screen: Screen, name: string, params?: object) {
  containerOf(screen).dispatch({ type: 'NAVIGATE', payload: { name, params } })
}

/** The screen on top, or the tab if that is the shell. */
export const currentRoute = (screen: Screen) => routeIn(containerOf(screen).getRootState())

function routeIn(stack?: NavigationState | PartialState<NavigationState>): string | undefined {
  const { name, state } = stack?.routes[stack.index ?? 0] ?? {}
  return name === 'AppTab' && state ? routeIn(state) : name
}

/** No address opens a route on Android, so the navigation container is looked for in React's own tree. */
function containerOf(screen: Screen): NavigationContainerRef<ParamListBase> {
  const stack = [...screen.views.values()].find(view => view.name === 'RNSScreenStack')
  for (let fiber = stack?.node.fiber ?? null; fiber; fiber = fiber.return) {
    const provided = Object(fiber.memoizedProps?.value)
    if (provided.getRootState) return provided
  }
  throw new Error('The app shows no screens')
}
