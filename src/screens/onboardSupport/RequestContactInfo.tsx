import { LabelledValues } from '#/components/cards/LabelledValues'
import { useAppSelector } from '#/store/hooks'
import { CollapsibleInfoCard } from './CollapsibleInfoCard'

/** Section with the name, phone number and e-mail address of the support request's contact person. */
export function RequestContactInfo() {
  const { nameInfo, phone, email } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  return (
    <CollapsibleInfoCard title="Thông tin liên hệ">
      <LabelledValues facts={{ 'Họ và tên': nameInfo, 'SĐT liên hệ': phone, 'Email liên hệ': email }} />
    </CollapsibleInfoCard>
  )
}
