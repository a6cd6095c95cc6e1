import { type Ref, useImperativeHandle } from 'react'
import type { Validated } from '../onboardSupportTypes'

type Props = {
  ref?: Ref<Validated>
  editable: boolean
  /** Told of every answer to whether there is a chief accountant, before it is in the draft. */
  onChangeAccountant: (infoChfAccountant: string) => void
}

/** The chief accountant, if there is one. */
export function InfoChiefAccountant({ ref }: Props) {
  useImperativeHandle(ref, () => ({ validateAll: () => false }))
  return null
}
