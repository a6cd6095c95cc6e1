import { type Ref, useImperativeHandle } from 'react'
import { NotBuiltYet } from '#/components/NotBuiltYet'
import type { CATabProps } from '../onboardSupportTypes'

export type ContractTabHandle = {
  /** Drops the documents that another answer about the chief accountant makes needless. */
  checkEnableSubmit: (infoChfAccountant: string) => void
}

/** The contract and the documents that belong to it. */
export function CAContractTab({ ref }: CATabProps & { ref?: Ref<ContractTabHandle> }) {
  useImperativeHandle(ref, () => ({ checkEnableSubmit: () => {} }))
  return <NotBuiltYet />
}
