import { type Ref, useImperativeHandle } from 'react'
import { NotBuiltYet } from '#/components/NotBuiltYet'
import type { CATabProps, Validated } from '../onboardSupportTypes'

/** The services in the online channel that the customer signs up for. */
export function CAServiceTab({ ref }: CATabProps & { ref?: Ref<Validated> }) {
  useImperativeHandle(ref, () => ({ validateAll: () => false }))
  return <NotBuiltYet />
}
