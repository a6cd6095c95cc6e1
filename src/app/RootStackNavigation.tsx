/*
 * Chooses the screens of the root stack by whether the store holds the user's details. When these
 * appear, the login screen is replaced by the tabs and all entries of `routes`; when they are
 * removed, only the login screen is left. No code has to navigate for this, because React
 * Navigation drops screens that are no longer declared.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { ScreenLayer } from '#/platform/views/screenLayer'
import { Login } from '#/session/Login'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import type { RootRoutes } from '#/utils/navigation'
import { stackRules } from '#/utils/stackRules'
import { AppTab } from './AppTab'
import { routes } from './routes'
import { ScreenBoundary } from './ScreenBoundary'
import { useParkedMessage } from './useParkedMessage'

/**
 * Must stay outside the component: a navigator created on each render would remount every screen.
 */
const Stack = createNativeStackNavigator<RootRoutes>()

/** Root stack: only the login screen before the login, and all other screens afterwards. */
export function RootStackNavigation() {
  // Compares with undefined only, so an empty object would also count as logged in.
  const isLoggedIn = useAppSelector(state => state.userSlice.detailUserInfo !== undefined)
  // Called here and not in a screen, so that it is active before and after the login.
  useParkedMessage()
  // The boundary gets `onClose` only if there is a screen to go back to, so the bottom screen
  // shows its error without a close button. `AppTab` is declared first, which makes it the initial
  // screen after the login.
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        presentation: 'transparentModal',
        // Title of the browser window.
        title: AppConstants.DEVICE_CONFIG.appName,
      }}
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
              // Without this, `params` would be undefined if `navigate` is called without parameters.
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
