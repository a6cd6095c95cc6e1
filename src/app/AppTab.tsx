/*
 * Shows the main tabs with a vertical bar on the left and a shared header. The entries of `tabs`
 * are filtered by the function menu in the store, and each screen gets its own error boundary, so
 * a failure in one tab leaves the bar and the other tabs usable. The survey is rendered beside the
 * navigator, so it doesn't depend on which tab is open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { useBackKey } from '#/platform/input/backKey'
import { fetchListBirthday, fetchPosition } from '#/screens/notifications/notifyBirthdaySlice'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { navigationContainerRef, type TabRoutes, useAppNavigation } from '#/utils/navigation'
import { tabScene } from '#/utils/tabScene'
import { AppEvaluate } from './AppEvaluate'
import { ScreenBoundary } from './ScreenBoundary'
import { ShellHeader } from './ShellHeader'
import { tabs } from './tabs'
import { VerticalTabBar } from './VerticalTabBar'

/**
 * Created outside the component, because a new navigator on each render would remount all tabs and
 * lose their state.
 */
const Tabs = createBottomTabNavigator<TabRoutes>()

/** The main tabs that the user is allowed to open. */
export function AppTab() {
  const functionMenu = useAppSelector(state => state.tabBarNavigatorSlice.functionMenu)
  const dispatch = useAppDispatch()
  useLastBackKey()
  // `dispatch` doesn't change, so this runs once per mount, which includes the mount after each
  // login.
  useEffect(() => {
    dispatch(fetchPosition())
    dispatch(fetchListBirthday())
  }, [dispatch])

  // Tabs without a `menuName` are shown to everyone. With an empty function menu, only those
  // remain.
  const allowed = new Set(functionMenu.map(({ name }) => name))
  return (
    <>
      <Tabs.Navigator
        tabBar={props => <VerticalTabBar {...props} />}
        screenOptions={place => ({
          tabBarPosition: 'left',
          header: ({ options }) => <ShellHeader title={options.title} />,
          sceneStyle: tabScene(place),
        })}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {tabs
          .filter(({ menuName }) => menuName === undefined || allowed.has(menuName))
          .map(({ route, title, screen, opens }) => (
            <Tabs.Screen
              key={route}
              name={route}
              component={screen}
              options={{ title: title() }}
              listeners={{ focus: () => opens?.preload().catch(handleException) }}
            />
          ))}
      </Tabs.Navigator>
      <AppEvaluate />
    </>
  )
}

/**
 * Handles the back key if no other handler does. Closes the top screen. On the tabs, asks whether the user
 * wants to log out.
 */
function useLastBackKey() {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const { onLogout } = useAppUser()
  useBackKey(() => {
    // The tabs lose the focus when another screen of the root stack covers them. In that case the
    // key closes that screen and no question is asked.
    if (!navigation.isFocused()) {
      navigationContainerRef.goBack()
      return true
    }
    // Only the accept button logs out. The dialog doesn't block, so the handler returns at once.
    showDialog({
      dialogType: 'info',
      title: translate('logout'),
      message: translate('warning_logout'),
      buttonAccept: { label: translate('accept'), onPress: onLogout },
      buttonCancel: { label: translate('cancel') },
    })
    // Both branches return true to report the key as handled, whatever the user then answers.
    return true
  })
}
