import { useEffect, useEffectEvent } from 'react'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useCustomerLines } from './OpportunityCustomerCard'
import { OpportunityForm } from './OpportunityForm'
import { saleOpportunityAddSlice } from './opportunityDraftSlices'
import { RecordCard } from './RecordCard'
import type { OpportunityCustomer } from './saleTypes'
import { useBranchRm } from './useBranchRm'

type Props = {
  customer: OpportunityCustomer
  /** What it was found by. */
  code: string
}

/** The customer who was found, and the opportunity for it; that starts with the first branch and its first RM. */
export function NewOpportunityCards({ customer, code }: Props) {
  const dispatch = useAppDispatch()
  const lines = useCustomerLines(customer, code)
  const { branches, firstRmOf } = useBranchRm()
  const isPlaced = useAppSelector(state => state.saleOpportunityAddState.oppBranchValue !== '')
  const branch = branches[0]?.code
  const place = useEffectEvent((first: string) => {
    const { setDraft } = saleOpportunityAddSlice.actions
    dispatch(setDraft({ oppBranchValue: first, oppRmValue: firstRmOf(first) }))
  })
  useEffect(() => {
    if (branch && !isPlaced) place(branch)
  }, [branch, isPlaced])
  return (
    <>
      <RecordCard lines={lines} title="individual_infomation" />
      <RecordCard title="sale_opportunity_info">
        <OpportunityForm slice={saleOpportunityAddSlice} />
      </RecordCard>
    </>
  )
}
