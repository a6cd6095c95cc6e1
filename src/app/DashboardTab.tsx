import type { ComponentType } from 'react'
import { Dashboard } from '#/screens/dashboard/Dashboard'
import type { DashboardRoute } from '#/screens/dashboard/dashboardTabs'
import { lazyScreen } from './lazyScreen'
import { ScreenBoundary } from './ScreenBoundary'

/**
 * The dashboard tab. It passes the calendar screen to the dashboard, because the dashboard isn't allowed to
 * import screens of other features.
 */
export function DashboardTab() {
  return (
    <Dashboard layout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>} screens={screens} />
  )
}

const screens: Record<DashboardRoute, ComponentType> = {
  Calendar: lazyScreen(async () => (await import('#/screens/calendar/CalendarV2')).CalendarV2),
  Charts: lazyScreen(async () => (await import('#/screens/dashboard/customer/Charts')).Charts),
  RevenueDashboard: lazyScreen(
    async () => (await import('#/screens/dashboard/business/RevenueDashboard')).RevenueDashboard,
  ),
  KpiDashboard: lazyScreen(async () => (await import('#/screens/dashboard/kpi/KpiDashboard')).KpiDashboard),
  IncomeDashboard: lazyScreen(
    async () => (await import('#/screens/dashboard/income/IncomeDashboard')).IncomeDashboard,
  ),
}
