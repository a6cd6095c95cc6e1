import type { ReactNode } from 'react'
import { Facts } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { FoldCard } from './CollapsibleInfoCard'

/** What the manager has decided, if anything. */
export function ApproveInfo({ action }: { action?: ReactNode }) {
  const { nameCbql, updateDateCbql, reasonCbql } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  if (!nameCbql && !updateDateCbql && !reasonCbql) return null
  return (
    <FoldCard action={action} title="Thông tin phê duyệt">
      <Decision />
    </FoldCard>
  )
}

export function Decision() {
  const { rmCbql, nameCbql, updateDateCbql, reasonCbql } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  return (
    <Facts
      facts={{
        'CBQL phê duyệt': withCode(rmCbql, nameCbql, '---'),
        'Thời gian phê duyệt': updateDateCbql && showTime(updateDateCbql, 'DD/MM/YYYY HH:mm'),
        'Ghi chú': reasonCbql,
      }}
    />
  )
}
