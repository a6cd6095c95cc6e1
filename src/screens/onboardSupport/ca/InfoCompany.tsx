import { useAppSelector } from '#/store/hooks'
import { CollapsibleInfoCard } from '../CollapsibleInfoCard'
import { FieldGrid } from './FieldGrid'
import { TextField } from './TextField'

/** Section with the company's registration data, read-only. */
export function InfoCompany() {
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  return (
    <CollapsibleInfoCard title="1. Thông tin doanh nghiệp">
      <FieldGrid
        fields={fields.map(([label, name]) => (
          <TextField disabled key={name} label={label} value={request[name]} />
        ))}
      />
    </CollapsibleInfoCard>
  )
}

const fields = [
  ['Tên công ty', 'vietnameseName'],
  ['Tên tiếng Anh', 'englishName'],
  ['Tên viết tắt', 'shortName'],
  ['Số đăng ký kinh doanh', 'registrationNo'],
  ['Ngày cấp', 'establishDate'],
  ['Nơi cấp', 'registrationPlace'],
  ['Địa chỉ', 'fullAddress'],
  ['Số điện thoại', 'phoneNo'],
  ['Email doanh nghiệp', 'emailAddress'],
] as const
