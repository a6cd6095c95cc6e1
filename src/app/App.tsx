/*
 * Builds the component tree of the app: preferences and store outermost, then the window, the
 * error boundary, navigation, dialogs and the session, with the screens innermost. The order
 * matters, because a component can only use the providers above it. Local notifications and toasts
 * are placed beside the navigation container, so they don't depend on its context, but a rendering
 * error in them still reaches the boundary.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { AppDialogProvider } from '#/components/dialogs/AppDialogProvider'
import { AppToastHost } from '#/components/feedback/AppToastHost'
import { LocalNotifications } from '#/screens/notifications/LocalNotifications'
import { AppCommonProvider } from '#/session/AppCommonProvider'
import { AppUserProvider } from '#/session/AppUserProvider'
import { PreferencesProvider, usePreferences } from '#/session/preferences'
import { store } from '#/store/store'
import { navigationContainerRef } from '#/utils/navigation'
import { AppWindow } from './AppWindow'
import { linking } from './linking'
import { RootStackNavigation } from './RootStackNavigation'
import { ScreenBoundary } from './ScreenBoundary'
import { loginSteps, startDeviceServices } from './startUp'
import { UpdateCheck } from './UpdateCheck'

export function App() {
  // The empty dependency list starts the services once per mount, not on every render.
  useEffect(startDeviceServices, [])
  return (
    <PreferencesProvider>
      <Provider store={store}>
        <AppWindow>
          <ScreenBoundary>
            <NavigationContainer ref={keepContainer} linking={linking} navigationInChildEnabled>
              <AppDialogProvider>
                <AppCommonProvider>
                  <AppUserProvider loginSteps={loginSteps}>
                    <Screens />
                    <UpdateCheck />
                  </AppUserProvider>
                </AppCommonProvider>
              </AppDialogProvider>
            </NavigationContainer>
            <LocalNotifications />
            <AppToastHost />
          </ScreenBoundary>
        </AppWindow>
      </Provider>
    </PreferencesProvider>
  )
}

/**
 * Ignores the `null` that React passes when a navigation container unmounts. After Android recreates the
 * activity, this `null` could overwrite the new container.
 */
function keepContainer(container: typeof navigationContainerRef.current) {
  // The function is declared outside the component so that it stays the same between renders.
  // React would detach and attach an inline ref function again on each render of `App`.
  if (container) navigationContainerRef.current = container
}

/** Remounts all screens when the language changes, so that their texts are translated again. */
function Screens() {
  // A new key makes React discard the whole stack along with the local state of its screens. The
  // providers are above this component, so the session and the store are kept.
  const { language } = usePreferences()
  return <RootStackNavigation key={language} />
}
