import { type Ref, useImperativeHandle } from 'react'
import type { Validated } from '../onboardSupportTypes'

/** How the bank classes the customer, and who looks after it. */
export function InfoManagement({ ref }: { ref?: Ref<Validated>; editable: boolean }) {
  useImperativeHandle(ref, () => ({ validateAll: () => false }))
  return null
}
