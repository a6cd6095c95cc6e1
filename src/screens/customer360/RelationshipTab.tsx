import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function RelationshipTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
