import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function ShareholdersTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
