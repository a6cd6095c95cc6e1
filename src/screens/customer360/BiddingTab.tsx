import { AppText } from '#/components/AppText'
import type { CustomerKeys } from './customerDetailTypes'

export function BiddingTab({ customerCode }: CustomerKeys) {
  return <AppText>{customerCode}</AppText>
}
