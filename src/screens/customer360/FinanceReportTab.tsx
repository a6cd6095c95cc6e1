import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function FinanceReportTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
