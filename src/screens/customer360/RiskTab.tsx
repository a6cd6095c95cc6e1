import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function RiskTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
