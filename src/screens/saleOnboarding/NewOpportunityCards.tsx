/*
 * Combines the found customer's details with the form for a new opportunity, and gives the draft a
 * starting branch and RM. The form and the preselection share one slice, so the form shows the
 * preselected values as soon as they are dispatched.
 */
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
  /** The customer code that the user searched for. */
  code: string
}

/** Shows the customer that the search found, and a form for a new opportunity. */
export function NewOpportunityCards({ customer, code }: Props) {
  const dispatch = useAppDispatch()
  const lines = useCustomerLines(customer, code)
  const { branches, firstRmOf } = useBranchRm()
  const hasBranch = useAppSelector(state => state.saleOpportunityAddState.oppBranchValue !== '')
  const branch = branches[0]?.code
  // Sets branch and RM in one step, so that the draft never pairs the new branch with an RM chosen
  // for another.
  const selectFirstRm = useEffectEvent((first: string) => {
    const { setDraft } = saleOpportunityAddSlice.actions
    dispatch(setDraft({ oppBranchValue: first, oppRmValue: firstRmOf(first) }))
  })
  useEffect(() => {
    // Waits until the branches are there, and leaves a branch that the draft already has
    // untouched.
    if (branch && !hasBranch) selectFirstRm(branch)
  }, [branch, hasBranch])
  return (
    <>
      <RecordCard lines={lines} title="individual_infomation" />
      <RecordCard title="sale_opportunity_info">
        <OpportunityForm slice={saleOpportunityAddSlice} />
      </RecordCard>
    </>
  )
}
