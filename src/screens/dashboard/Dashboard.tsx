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
  screens: Record<DashboardRoute, ComponentType>
  /** What stands around each of them. */
  layout: (screen: { children: ReactElement }) => ReactElement
}

/** The working calendar and the dashboards, once the units are known that these choose among. */
export function Dashboard({ screens, layout }: Props) {
  const { loading, error } = useAppSelector(state => state.dashboardState.branchDomains)
  const dispatch = useAppDispatch()
  const load = () => {
    dispatch(getBranchesByDomain())
  }
  useEffectOnce(load)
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
        screenOptions={place => ({ headerShown: false, sceneStyle: tabScene(place), tabBarPosition: 'top' })}
        tabBar={props => <DashboardTabBarView {...props} />}
      >
        {dashboardTabs.map(({ route, label }) => (
          <Tabs.Screen key={route} component={screens[route]} name={route} options={{ title: label }} />
        ))}
      </Tabs.Navigator>
    </AppViewWithErrorAndLoading>
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.clearBlue, flex: 1 } })
