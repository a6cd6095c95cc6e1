import type { ComponentType } from 'react'
import { NotBuiltYet } from '#/components/NotBuiltYet'
import { Dashboard } from '#/screens/dashboard/Dashboard'
import type { DashboardRoute } from '#/screens/dashboard/dashboardTabs'
import { lazyScreen } from './lazyScreen'

/** The dashboard with all that opens inside it, some of it from other features. */
export function DashboardTab() {
  return <Dashboard screens={screens} />
}

const screens: Record<DashboardRoute, ComponentType> = {
  Calendar: lazyScreen(async () => (await import('#/screens/calendar/CalendarV2')).CalendarV2),
  Charts: NotBuiltYet,
  RevenueDashboard: NotBuiltYet,
  KpiDashboard: NotBuiltYet,
  IncomeDashboard: NotBuiltYet,
}
