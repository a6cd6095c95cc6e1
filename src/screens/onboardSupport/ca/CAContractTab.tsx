import type { Ref } from 'react'
import { CATabFooter } from '../CATabFooter'
import { CardScroll } from '../CardScroll'
import type { CATabProps } from '../onboardSupportTypes'
import { type ContractTabHandle, InfoContract } from './InfoContract'

/** The contract and the documents that belong to it. */
export function CAContractTab({ ref, ...tab }: CATabProps & { ref?: Ref<ContractTabHandle> }) {
  return (
    <CardScroll>
      <InfoContract editable={tab.editable} isApprove={tab.isApprove} ref={ref} />
      <CATabFooter {...tab} />
    </CardScroll>
  )
}
