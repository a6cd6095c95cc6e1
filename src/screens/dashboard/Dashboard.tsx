/*
 * Loads the branches that the dashboards depend on, then shows one tab per entry of the tab list.
 * The request is dispatched once on mount, and its loading and error state comes back through the
 * store. The same function serves as the retry action after an error. The caller supplies the
 * screens and their wrapper, so this component handles just loading and navigation.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ComponentType, ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { tabScene } from '#/utils/tabScene'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { DashboardTabBarView } from './DashboardTabBarView'
import { getBranchesByDomain } from './dashboardSlice'
import { type DashboardRoute, dashboardTabs } from './dashboardTabs'

const Tabs = createBottomTabNavigator<Record<DashboardRoute, undefined>>()

type Props = {
  /**
   * The record type makes the compiler demand a screen for each route, so a new route can't be
   * added without one.
   */
  screens: Record<DashboardRoute, ComponentType>
  /** Wrapper rendered around each screen. */
  layout: (screen: { children: ReactElement }) => ReactElement
}

/**
 * Tabs for the working calendar and the four dashboards. The tabs appear once the list of branches has
 * loaded.
 */
export function Dashboard({ screens, layout }: Props) {
  const { loading, error } = useAppSelector(state => state.dashboardState.branchDomains)
  const dispatch = useAppDispatch()
  // Used for the first load and for retries. The braces drop the result of dispatch, so callers
  // get nothing to wait for.
  const load = () => {
    dispatch(getBranchesByDomain())
  }
  useEffectOnce(load)
  // An error without a message falls back to a general text, because an empty string would not
  // count as an error. The tabs are registered in the order of dashboardTabs, and the tab bar
  // relies on this: it uses a button's position in that list as the index into the navigator's
  // routes.
  return (
    <AppViewWithErrorAndLoading
      errorString={error && (error.message || translate('error_call_api'))}
      loading={loading}
      retryPress={load}
      style={styles.screen}
      styleError={styles.screen}
      styleLoading={styles.screen}
    >
      <Tabs.Navigator
        screenLayout={layout}
        screenOptions={scene => ({ headerShown: false, sceneStyle: tabScene(scene), tabBarPosition: 'top' })}
        tabBar={props => <DashboardTabBarView {...props} />}
      >
        {dashboardTabs.map(({ route, label }) => (
          <Tabs.Screen key={route} component={screens[route]} name={route} options={{ title: label }} />
        ))}
      </Tabs.Navigator>
    </AppViewWithErrorAndLoading>
  )
}

/**
 * Shared by the content, loading and error views, so the background stays the same when the state
 * changes.
 */
const styles = StyleSheet.create({ screen: { backgroundColor: colors.clearBlue, flex: 1 } })
