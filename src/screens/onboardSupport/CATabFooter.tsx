import type { CATabProps } from './onboardSupportTypes'
import { RequestContactInfo } from './RequestContactInfo'

/** What every tab of the CA registration ends with: the contact, what has been done and decided, and what to do. */
export function CATabFooter(_: CATabProps) {
  return <RequestContactInfo />
}
