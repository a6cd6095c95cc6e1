import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { uuid } from '#/platform/runtime/random'
import { ScreenLayer } from '#/platform/views/screenLayer'
import { Login } from '#/session/Login'
import { useAppSelector } from '#/store/hooks'
import type { RootRoutes } from '#/utils/navigation'
import { AppTab } from './AppTab'
import { routes } from './routes'
import { ScreenBoundary } from './ScreenBoundary'
import { useParkedMessage } from './useParkedMessage'

const Stack = createNativeStackNavigator<RootRoutes>()

/** Only the login screen while nobody is logged in; then the tabs, and every other screen above them. */
export function RootStackNavigation() {
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  useParkedMessage()
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, presentation: 'transparentModal' }}
      screenLayout={({ navigation, children }) => (
        <ScreenLayer>
          <ScreenBoundary onClose={navigation.canGoBack() ? navigation.goBack : undefined}>
            {children}
          </ScreenBoundary>
        </ScreenLayer>
      )}
      UNSTABLE_router={stackRules}
      UNSTABLE_routeNamesChangeBehavior="lastUnhandled"
    >
      {isLoggedIn ? (
        <>
          <Stack.Screen name="AppTab" component={AppTab} />
          {Object.entries(routes).map(([name, { screen, animation }]) => (
            <Stack.Screen
              key={name}
              name={name as keyof typeof routes}
              component={screen}
              // An address typed by hand may lack them all.
              initialParams={{}}
              options={{ animation }}
            />
          ))}
        </>
      ) : (
        <Stack.Screen name="Login" component={Login} />
      )}
    </Stack.Navigator>
  )
}

/**
 * Going to a screen that is open already closes everything above it. Going back closes the screen that asks for
 * it: nothing, when that one has closed in the meantime. Each session has a stack of its own, so that the browser's
 * "forward" can't bring back the screens of the last user.
 */
function stackRules<Action extends NavigationAction>(
  original: Router<StackNavigationState<RootRoutes>, Action>,
): Partial<typeof original> {
  return {
    getStateForRouteNamesChange(state, options) {
      const isLogin = options.routeNames.includes('AppTab')
      return { ...original.getStateForRouteNamesChange(state, options), key: isLogin ? uuid() : state.key }
    },
    getStateForAction(state, action, options) {
      if (action.type === 'RESET' && action.payload && 'key' in action.payload) {
        if (action.payload.key !== state.key) return state
      }
      if (action.type === 'NAVIGATE') {
        return original.getStateForAction(
          state,
          { ...action, payload: { ...action.payload, pop: true } },
          options,
        )
      }
      if (action.type === 'GO_BACK' && action.source) {
        if (!state.routes.some(route => route.key === action.source)) return state
        return original.getStateForAction(state, { ...action, target: state.key }, options)
      }
      return original.getStateForAction(state, action, options)
    },
  }
}
