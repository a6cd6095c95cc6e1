import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { dashboardTabs } from '#/screens/dashboard/dashboardTabs'
import type { AllRoutes } from '#/utils/navigation'
import { routes } from './routes'
import { tabs } from './tabs'

type State = Parameters<typeof getPathFromState>[0]

/**
 * Screens that can't be opened by URL. They display or save their parameters, so a malicious link could
 * insert any text.
 */
const closed = [
  'DiaLogSLA',
  'DiaLogCreact',
  'DiaLogUpdate',
  'DiaLogZori',
  'ExtendSLA',
  'EditNote',
  'DiaLogCamPaign',
]

/**
 * Screens that don't change the URL. `CreateCalendar` is one of them: it needs the customer's name, which
 * must not appear in a URL.
 */
const unnamed = [...closed, 'CreateCalendar']

/**
 * Parameters that may appear in the URL. Customers' names, for example, must not stay in the browser's
 * history.
 */
const fitsAnAddress =
  /^(\w*(code|id|number|status|type)|textSearch|typeSearch|action|tab|tabIndex|step|role|segment|division|source|statusQuestion|typeComp|addressTypeNum|isApprove|CBQL|user|startDate)$/i

/**
 * Whether a parameter may appear in the URL. `false` and `null` may not, because they would be read back as
 * the texts "false" and "null".
 */
const isPublic = ([key, value]: [string, unknown]) =>
  fitsAnAddress.test(key) && value !== false && value !== null && value !== undefined

const byOwnName = (names: string[]) => Object.fromEntries(names.map(name => [name, name]))

function publicPart(state: State, hidden: string[] = []): PartialState<NavigationState> {
  const named = state.routes.filter(({ name }) => !hidden.includes(name))
  return {
    index: state.type === 'tab' ? state.index : named.length - 1,
    routes: named.map(({ name, params = {}, state }) => ({
      name,
      params: Object.fromEntries(Object.entries(params).filter(isPublic)),
      state: state && publicPart(state, hidden),
    })),
  }
}

/** Maps screens to URLs in the browser, for example `/CustomerDetail?customerCode=…`. */
export const linking: LinkingOptions<AllRoutes> = {
  prefixes: [],
  config: {
    initialRouteName: 'AppTab',
    screens: {
      Login: 'Login',
      ...byOwnName(Object.keys(routes).filter(name => !closed.includes(name))),
      AppTab: {
        path: '',
        screens: {
          ...byOwnName(tabs.map(({ route }) => route)),
          Dashboard: { path: 'Dashboard', screens: byOwnName(dashboardTabs.map(({ route }) => route)) },
        },
      },
    },
  },
  getStateFromPath: (path, config) => {
    const state = getStateFromPath(path, config)
    return state && publicPart(state)
  },
  getPathFromState: (state, config) => {
    const shown = publicPart(state, unnamed)
    // The stack navigator also calls this function for screens without a URL, such as `CreateCalendar`.
    return shown.routes.length > 0 ? getPathFromState(shown, config) : '/'
  },
}
