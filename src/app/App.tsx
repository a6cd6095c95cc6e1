import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { AppDialogProvider } from '#/components/dialogs/AppDialogProvider'
import { AppToastHost } from '#/components/feedback/AppToastHost'
import { LocalNotices } from '#/screens/notifications/LocalNotifications'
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
            <LocalNotices />
            <AppToastHost />
          </ScreenBoundary>
        </AppWindow>
      </Provider>
    </PreferencesProvider>
  )
}

/** Where Android makes the screens anew, the old ones go after the new ones have come. */
function keepContainer(container: typeof navigationContainerRef.current) {
  if (container) navigationContainerRef.current = container
}

/** Texts are read while drawing, so another language draws every screen anew. */
function Screens() {
  const { language } = usePreferences()
  return <RootStackNavigation key={language} />
}
