import { Facts } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { FoldCard } from './CollapsibleInfoCard'

/** How the RM has completed the request, if that is done. */
export function ProcessInfo() {
  const { rmCode, nameRm, updateFinishDate, reason } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  if (!updateFinishDate) return null
  return (
    <FoldCard title="Thông tin xử lý">
      <Facts
        facts={{
          'RM xử lý': withCode(rmCode, nameRm, '---'),
          'Thời gian xử lý': showTime(updateFinishDate, 'DD/MM/YYYY HH:mm'),
          'Nội dung xử lý': reason,
        }}
      />
    </FoldCard>
  )
}
