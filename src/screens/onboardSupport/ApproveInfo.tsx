/*
 * Shows who decided on a support request, when, and with what note. `ApproveInfo` wraps these
 * facts in a collapsible card, and the dialog in `ApprovalSteps` uses `Decision` without the card.
 */
import type { ReactNode } from 'react'
import { LabelledValues } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { CollapsibleInfoCard } from './CollapsibleInfoCard'

/** Section with the manager's decision on the support request. Hidden until the manager has decided. */
export function ApproveInfo({ action }: { action?: ReactNode }) {
  const { nameCbql, updateDateCbql, reasonCbql } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  // One of the three values is enough to show the card. `rmCbql` alone isn't.
  if (!nameCbql && !updateDateCbql && !reasonCbql) return null
  return (
    <CollapsibleInfoCard action={action} title="Thông tin phê duyệt">
      <Decision />
    </CollapsibleInfoCard>
  )
}

/**
 * Doesn't check for a missing decision itself. A missing date skips `showTime`.
 */
export function Decision() {
  const { rmCbql, nameCbql, updateDateCbql, reasonCbql } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  return (
    <LabelledValues
      facts={{
        'CBQL phê duyệt': withCode(rmCbql, nameCbql, '---'),
        'Thời gian phê duyệt': updateDateCbql && showTime(updateDateCbql, 'DD/MM/YYYY HH:mm'),
        'Ghi chú': reasonCbql,
      }}
    />
  )
}
