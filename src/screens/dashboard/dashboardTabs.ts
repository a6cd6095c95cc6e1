/** The inner tabs in their order. What a tab is called is also what it is logged as. */
export const dashboardTabs = [
  { route: 'Calendar', label: 'Lịch làm việc', functionCode: 'WorkingCalendar' },
  { route: 'Charts', label: 'Dashboard khách hàng', functionCode: 'CustomerDashboard' },
  { route: 'RevenueDashboard', label: 'Dashboard kinh doanh', functionCode: 'SaleDashboard' },
  { route: 'KpiDashboard', label: 'Dashboard KPI', functionCode: 'KPIDashboard' },
  { route: 'IncomeDashboard', label: 'Dashboard doanh thu', functionCode: 'RevenueDashboard' },
] as const

export type DashboardRoute = (typeof dashboardTabs)[number]['route']
