import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function FurtherInformationTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
