import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { FinanceReports } from '#/company/FinanceReports'

export function FinanceReportTab({ customerCode }: CustomerKeys) {
  return <FinanceReports customerCode={customerCode} request={customerApi.financeReport} />
}
