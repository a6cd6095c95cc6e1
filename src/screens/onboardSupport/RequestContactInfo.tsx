import { Facts } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { FoldCard } from './CollapsibleInfoCard'

/** Whom to speak to about the request. */
export function RequestContactInfo() {
  const { nameInfo, phone, email } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  return (
    <FoldCard title="Thông tin liên hệ">
      <Facts facts={{ 'Họ và tên': nameInfo, 'SĐT liên hệ': phone, 'Email liên hệ': email }} />
    </FoldCard>
  )
}
