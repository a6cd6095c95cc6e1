import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { SetNameLogDashboard } from '#/screens/salekit/salekitSlice'
import { useAppDispatch } from '#/store/hooks'
import { logUsage } from '#/store/usageLog'
import { colors, radii, spacing } from '#/theme/tokens'
import { dashboardTabs } from './dashboardTabs'

/** Tab bar of the dashboard screen. Adds each opened tab to the usage log. */
export function DashboardTabBarView({ state, navigation }: BottomTabBarProps) {
  useTabUsage(state.index)
  const open = (index: number) => {
    const route = state.routes[index]
    if (!route) return
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    })
    if (!defaultPrevented) navigation.navigate(route.name)
  }
  return (
    <AppButtonGroup
      buttons={dashboardTabs.map(({ label }) => label)}
      onPress={open}
      selectedIndex={state.index}
      style={styles.bar}
    />
  )
}

/**
 * Logs the selected dashboard tab. Stores its name, because the app logs it again when the user returns to
 * the dashboard.
 */
function useTabUsage(index: number) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const { label = '', functionCode = '' } = dashboardTabs[index] ?? {}
    logUsage(functionCode, label)
    dispatch(SetNameLogDashboard({ nameLogDashboard: label, codeLogDashboard: functionCode }))
  }, [dispatch, index])
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    height: 52,
    margin: spacing.normal,
    padding: 6,
  },
})
