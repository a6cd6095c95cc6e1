import { LabelledValues } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { CollapsibleInfoCard } from './CollapsibleInfoCard'

/** Section that shows who completed the support request, when, and with what note. */
export function ProcessInfo() {
  const { rmCode, nameRm, updateFinishDate, reason } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  if (!updateFinishDate) return null
  return (
    <CollapsibleInfoCard title="Thông tin xử lý">
      <LabelledValues
        facts={{
          'RM xử lý': withCode(rmCode, nameRm, '---'),
          'Thời gian xử lý': showTime(updateFinishDate, 'DD/MM/YYYY HH:mm'),
          'Nội dung xử lý': reason,
        }}
      />
    </CollapsibleInfoCard>
  )
}
