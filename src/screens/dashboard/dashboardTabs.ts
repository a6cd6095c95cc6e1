/** Tabs of the dashboard screen, from left to right. `label` is also the tab's name in the usage log. */
export const dashboardTabs = [
  { route: 'Calendar', label: 'Lịch làm việc', functionCode: 'WorkingCalendar' },
  { route: 'Charts', label: 'Dashboard khách hàng', functionCode: 'CustomerDashboard' },
  { route: 'RevenueDashboard', label: 'Dashboard kinh doanh', functionCode: 'SaleDashboard' },
  { route: 'KpiDashboard', label: 'Dashboard KPI', functionCode: 'KPIDashboard' },
  { route: 'IncomeDashboard', label: 'Dashboard doanh thu', functionCode: 'RevenueDashboard' },
] as const

export type DashboardRoute = (typeof dashboardTabs)[number]['route']
