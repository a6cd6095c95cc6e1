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
type Layer = Layered<NavigationRoute<RootRoutes, keyof RootRoutes>>[]

/**
 * What a notice opens begins a layer above the screens that it came over. Within its layer, going to a screen that is
 * open already closes everything above it; going to the tabs leads out of the layer, to what lies beneath. Going back
 * closes the screen that asks for it: nothing, when that one has closed in the meantime. Each session has a stack of
 * its own, so that the browser's "forward" can't bring back the screens of the last user.
 */
export function stackRules<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<typeof original> {
  return {
    getStateForRouteNamesChange(state, options) {
      const isLogin = options.routeNames.includes('AppTab')
      return { ...original.getStateForRouteNamesChange(state, options), key: isLogin ? uuid() : state.key }
    },
    getStateForAction(state, action, options) {
      const { type, payload = {}, source } = action
      if (type === 'RESET' && 'key' in payload && payload.key !== state.key) return state
      if ((type === 'GO_BACK' || type === 'REPLACE') && source) {
        if (!state.routes.some(route => route.key === source)) return state
        return original.getStateForAction(state, { ...action, target: state.key }, options)
      }
      if (type !== 'NAVIGATE') return original.getStateForAction(state, action, options)

      const isToTabs = 'name' in payload && payload.name === 'AppTab'
      // A notice asks for the tabs as they are, and for a screen above all others.
      const layers = isToTabs && !source ? [state.routes as Layer] : layersOf(state.routes)
      const asking = layers.findIndex(layer => layer.some(({ key }) => key === source))
      // Who is not in this stack stands within the tabs.
      const place = source ? Math.max(asking, 0) : layers.length - 1
      const own = layers[place] ?? []
      // What the utility drawer opens has no source either, and belongs to the drawer.
      const beginsLayer = !source && !isToTabs && !['AppTab', 'Overlay'].includes(own.at(-1)?.name ?? '')
      const next = original.getStateForAction(
        { ...state, index: own.length - 1, routes: own },
        { ...action, type: beginsLayer ? 'PUSH' : type, payload: { ...payload, pop: true } },
        options,
      )
      if (!next) return next
      layers[place] = isToTabs && place > 0 ? [] : (next.routes as Layer)
      const routes = layers.flat()
      if (beginsLayer) routes.push({ ...(routes.pop() as Layer[number]), beginsLayer })
      return { ...state, index: routes.length - 1, routes }
    },
  }
}

/** How many screens stand above one in its layer; nothing while another layer covers it. */
export function countAbove(routes: { key: string }[], key: string) {
  const layer = layersOf(routes).at(-1) ?? []
  const place = layer.findIndex(route => route.key === key)
  return place < 0 ? undefined : layer.length - 1 - place
}

function layersOf<Route>(routes: Layered<Route>[]) {
  const layers: Layered<Route>[][] = [[]]
  for (const route of routes) {
    // Over the tabs alone there is nothing to come back to.
    if (route.beginsLayer && layers.flat().length > 1) layers.push([])
    layers.at(-1)?.push(route)
  }
  return layers
}
