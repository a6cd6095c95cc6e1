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
 * Screens that can't be opened by URL. Their parameters decide what is displayed or saved, so they must not
 * come from a link.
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
 * Opening these screens doesn't change the URL, because it would have to contain data such as the customer's
 * name.
 */
const unnamed = [...closed, 'CreateCalendar']

/**
 * Parameters that may appear in the URL. Don't add `customerName`, because the browser keeps URLs in its
 * history.
 */
const fitsAnAddress =
  /^(\w*(code|id|number|status|type)|textSearch|typeSearch|action|tab|tabIndex|step|role|segment|division|source|statusQuestion|typeComp|addressTypeNum|isApprove|CBQL|user|startDate)$/i

/**
 * Whether a parameter is an ID or code with a slash. The app inserts it into the path of a request, and some
 * web servers decode "%2F". A link could then make the app send a request that changes data.
 */
const isUnsafe = (key: string, value: unknown) => /(id|code)$/i.test(key) && /[/\\]/.test(`${value}`)

/**
 * Whether a parameter may appear in the URL. The value `false` is left out, because it would be read back as
 * the text "false".
 */
const isPublic = ([key, value]: [string, unknown]) =>
  fitsAnAddress.test(key) && value !== false && value !== null && value !== undefined && !isUnsafe(key, value)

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
    // Some screens, such as `CreateCalendar`, don't change the URL. Without routes in `shown`,
    // `getPathFromState` would throw an error.
    return shown.routes.length > 0 ? getPathFromState(shown, config) : '/'
  },
}
