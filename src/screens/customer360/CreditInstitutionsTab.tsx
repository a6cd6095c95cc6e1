import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function CreditInstitutionsTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
