import type {
  NavigationAction,
  NavigationRoute,
  Router,
  StackNavigationState,
} from '@react-navigation/native'
import { uuid } from '#/platform/runtime/random'
import type { RootRoutes } from './navigation'

type State = StackNavigationState<RootRoutes>
type Layered<Route> = Route & { beginsLayer?: boolean }
/** A group of open screens: either those opened from the tabs, or those opened from one notification. */
type Layer = Layered<NavigationRoute<RootRoutes, keyof RootRoutes>>[]

/**
 * Navigation rules of the root stack. Opening a screen from a notification keeps the screens that are already
 * open.
 */
export function stackRules<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<typeof original> {
  type Options = Parameters<typeof original.getStateForAction>[2]

  /** With `pop`, navigating to an open screen closes the screens above it. */
  const navigate = (state: State, action: Action, options: Options) =>
    original.getStateForAction(state, { ...action, payload: { ...action.payload, pop: true } }, options)

  const navigateFromScreen = (source: string, state: State, action: Action, options: Options) => {
    const layers = layersOf(state.routes)
    const found = layers.findIndex(layer => layer.some(({ key }) => key === source))
    // `found` is -1 for a screen inside the tabs. Use 0 instead, because `layers[0]` contains the tabs.
    const index = Math.max(found, 0)
    if (isToTabs(action) && index > 0) {
      // Close only the screens in this layer.
      layers[index] = []
    } else {
      const next = navigate(withRoutes(state, layers[index] ?? []), action, options)
      if (!next) return next
      layers[index] = next.routes as Layer
    }
    return withRoutes(state, layers.flat())
  }

  const navigateFromNotification = (state: State, action: Action, options: Options) => {
    if (isToTabs(action)) return navigate(state, action, options)
    const top = state.routes.at(-1)
    // If the utility drawer ("Overlay") is on top, treat the new screen as opened from the drawer.
    if (top?.name === 'Overlay') return navigateFromScreen(top.key, state, action, options)
    const next = original.getStateForAction(state, { ...action, type: 'PUSH' }, options)
    if (!next) return next
    const routes = next.routes as Layer
    return withRoutes(state, [...routes.slice(0, -1), { ...routes.at(-1), beginsLayer: true }] as Layer)
  }

  return {
    getStateForRouteNamesChange(state, options) {
      const isLogin = options.routeNames.includes('AppTab')
      return { ...original.getStateForRouteNamesChange(state, options), key: isLogin ? uuid() : state.key }
    },
    getStateForAction(state, action, options) {
      const { type, payload = {}, source } = action
      // The browser's "forward" button must not restore the screens of the previous session.
      if (type === 'RESET' && 'key' in payload && payload.key !== state.key) return state
      if ((type === 'GO_BACK' || type === 'REPLACE') && source) {
        // Close or replace the screen whose key is `source`, even if it is not on top. Do nothing if it is
        // already closed.
        if (!state.routes.some(route => route.key === source)) return state
        return original.getStateForAction(state, { ...action, target: state.key }, options)
      }
      if (type !== 'NAVIGATE') return original.getStateForAction(state, action, options)
      // Actions sent through `navigationContainerRef`, for example by notifications, have no `source`.
      return source
        ? navigateFromScreen(source, state, action, options)
        : navigateFromNotification(state, action, options)
    },
  }
}

const isToTabs = ({ payload = {} }: NavigationAction) => 'name' in payload && payload.name === 'AppTab'

const withRoutes = (state: State, routes: Layer): State => ({ ...state, index: routes.length - 1, routes })

/**
 * Counts the screens on top of the screen with this `key`. Returns undefined if one of them is in another
 * layer.
 */
export function countAbove(routes: { key: string }[], key: string) {
  const layer = layersOf(routes).at(-1) ?? []
  const index = layer.findIndex(route => route.key === key)
  return index < 0 ? undefined : layer.length - 1 - index
}

function layersOf<Route>(routes: Layered<Route>[]) {
  const layers: Layered<Route>[][] = [[]]
  for (const route of routes) {
    // The tabs and the first screen opened over them form one layer, even if a notification opened that
    // screen.
    if (route.beginsLayer && layers.flat().length > 1) layers.push([])
    layers.at(-1)?.push(route)
  }
  return layers
}
