import type { Ref } from 'react'
import { CATabFooter } from '../CATabFooter'
import { CardScroll } from '../CardScroll'
import type { CATabProps } from '../onboardSupportTypes'
import type { FinishBeforeLeaving } from '../useSaveDraft'
import { type ContractTabHandle, InfoContract } from './InfoContract'

type Props = CATabProps & { ref?: Ref<ContractTabHandle>; finishBeforeLeaving: FinishBeforeLeaving }

/** Tab for downloading the contract and uploading the required documents. */
export function CAContractTab({ ref, finishBeforeLeaving, ...tab }: Props) {
  return (
    <CardScroll>
      <InfoContract
        editable={tab.editable}
        isApprove={tab.isApprove}
        finishBeforeLeaving={finishBeforeLeaving}
        ref={ref}
      />
      <CATabFooter {...tab} />
    </CardScroll>
  )
}
