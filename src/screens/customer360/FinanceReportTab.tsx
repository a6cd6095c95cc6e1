import { FinanceReports } from '#/company/FinanceReports'
import { customerApi } from './customerApi'
import type { CustomerKeys } from './customerDetailTypes'

export function FinanceReportTab({ customerCode }: CustomerKeys) {
  return <FinanceReports customerCode={customerCode} request={customerApi.financeReport} />
}
