import { useState } from 'react'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { CollapsibleInfoCard } from '../CollapsibleInfoCard'
import { patchDraft } from '../openRequest'
import { FieldGrid } from './FieldGrid'
import { genders } from './genders'
import { Picker } from './Picker'
import { TextField } from './TextField'

/** Section with the account holder's data. Only their job title can be edited. */
export function InfoAccount({ editable }: { editable: boolean }) {
  const { listCommonByCode } = useCommon()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const [title, setTitle] = useState(request.title ?? '')

  const gender = genders.find(({ key }) => key === request.gender)?.value
  const facts: Record<string, string | null | undefined> = {
    'Họ và tên': request.representName,
    'Giới tính': gender,
    'Ngày sinh': request.dateOfBirth,
    'Quốc tịch': request.nationality || 'Việt Nam',
    'Loại giấy tờ': request.idType,
    'Số giấy tờ': request.idCode,
    'Ngày cấp': request.dateOfIssue,
    'Nơi cấp': request.placeOfIssue,
  }
  const titles = listCommonByCode(AppConstants.ONBOARDING_QELTO.TITLE_QELTO) ?? []
  return (
    <CollapsibleInfoCard title="2. Thông tin chủ tài khoản">
      <FieldGrid
        fields={[
          ...Object.entries(facts).map(([label, value]) => (
            <TextField disabled key={label} label={label} value={value} />
          )),
          <Picker
            selectedKey={title}
            disabled={!editable}
            key="title"
            label="Chức danh"
            listItem={titles.map(({ value, name }) => ({ key: value ?? '', value: name ?? '' }))}
            placeholder="Chọn chức danh"
            setValue={key => {
              setTitle(key)
              patchDraft({ title: key })
            }}
          />,
        ]}
      />
    </CollapsibleInfoCard>
  )
}
