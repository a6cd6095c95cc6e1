import type { Ref } from 'react'
import { CATabFooter } from '../CATabFooter'
import { CardScroll } from '../CardScroll'
import type { CATabProps } from '../onboardSupportTypes'
import type { LeaveAfter } from '../useSaveDraft'
import { type ContractTabHandle, InfoContract } from './InfoContract'

type Props = CATabProps & { ref?: Ref<ContractTabHandle>; leaveAfter: LeaveAfter }

/** The contract and the documents that belong to it. */
export function CAContractTab({ ref, leaveAfter, ...tab }: Props) {
  return (
    <CardScroll>
      <InfoContract editable={tab.editable} isApprove={tab.isApprove} leaveAfter={leaveAfter} ref={ref} />
      <CATabFooter {...tab} />
    </CardScroll>
  )
}
