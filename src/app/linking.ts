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

/** They show or save what they are handed: a link could put any words into them. */
const closed = [
  'DiaLogSLA',
  'DiaLogCreact',
  'DiaLogUpdate',
  'DiaLogZori',
  'ExtendSLA',
  'EditNote',
  'DiaLogCamPaign',
]

/** These stand under the address of the screen beneath them; a new activity would lose its customer's name. */
const unnamed = [...closed, 'CreateCalendar']

/** Codes and choices. The browser's history outlives a session, so a name or a free text stays out of it. */
const fitsAnAddress =
  /^(\w*(code|id|number|status|type)|textSearch|typeSearch|action|tab|tabIndex|step|role|segment|division|source|statusQuestion|typeComp|addressTypeNum|isApprove|CBQL|user|startDate)$/i

/** An address holds texts only: "false" and "null" would come back as something. */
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

/** In the browser the address names the open route: `/CustomerDetail?customerCode=…`. */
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
    // The stack links each screen to the one beneath it, on its own.
    return shown.routes.length > 0 ? getPathFromState(shown, config) : '/'
  },
}
