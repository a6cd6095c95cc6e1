import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function ServicesTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
