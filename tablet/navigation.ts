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

/** Closes all screens and resets the tabs. Opens a tab that renders quickly. */
export function closeAll(screen: Screen) {
  containerOf(screen).resetRoot({ routes: [{ name: 'AppTab', params: { screen: 'Sale' } }] })
}

/** Returns the route name of the topmost screen, or of the selected main tab if no screen covers the tabs. */
export const currentRoute = (screen: Screen) => routeIn(containerOf(screen).getRootState())

function routeIn(stack?: NavigationState | PartialState<NavigationState>): string | undefined {
  const { name, state } = stack?.routes[stack.index ?? 0] ?? {}
  return name === 'AppTab' && state ? routeIn(state) : name
}

/** Finds the app's navigation container in React's internal tree. Tests use it to open screens. */
function containerOf(screen: Screen): NavigationContainerRef<ParamListBase> {
  const stack = [...screen.views.values()].find(view => view.name === 'RNSScreenStack')
  for (let fiber = stack?.node.fiber ?? null; fiber; fiber = fiber.return) {
    const provided = Object(fiber.memoizedProps?.value)
    if (provided.getRootState) return provided
  }
  throw new Error('The app shows no screens')
}
