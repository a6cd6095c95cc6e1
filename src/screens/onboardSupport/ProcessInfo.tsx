import { Facts } from '#/components/Facts'
import { useAppSelector } from '#/store/hooks'
import { displayData } from '#/utils/empty'
import { showTime } from '#/utils/showTime'
import { FoldCard } from './FoldCard'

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
          'RM xử lý': `${displayData(rmCode)} - ${displayData(nameRm)}`,
          'Thời gian xử lý': showTime(updateFinishDate, 'DD/MM/YYYY HH:mm'),
          'Nội dung xử lý': reason,
        }}
      />
    </FoldCard>
  )
}
