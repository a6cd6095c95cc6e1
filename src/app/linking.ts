import type { LinkingOptions } from '@react-navigation/native'
import type { RootRoutes, TabRoutes } from '#/utils/navigation'
import { routes } from './routes'
import { tabs } from './tabs'

const byOwnName = (names: string[]) => Object.fromEntries(names.map(name => [name, name]))

/** In the browser the address names the open route: `/CustomerDetail?customerCode=…`. */
export const linking: LinkingOptions<RootRoutes & TabRoutes> = {
  prefixes: [],
  config: {
    initialRouteName: 'AppTab',
    screens: {
      Login: 'Login',
      ...byOwnName(Object.keys(routes)),
      AppTab: { path: '', screens: byOwnName(tabs.map(({ route }) => route)) },
    },
  },
}
