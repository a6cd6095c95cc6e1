import { type Ref, useImperativeHandle, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { FormCard } from '#/components/cards/FormCard'
import { LabelledField } from '#/components/fields/LabelledField'
import { useAppSelector } from '#/store/hooks'
import { onboardSupportApi } from '../onboardSupportApi'
import type { ValidationHandle } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { CardTable } from './CardTable'
import { Picker } from './Picker'

/** Card with the service package and the company's online banking users. */
export function ServicePackageCard({ ref, editable }: { ref?: Ref<ValidationHandle>; editable: boolean }) {
  const { codePackageService, lstCorpUserInfo: users } = useAppSelector(
    state => state.onboardSupportState.serviceCADetailResponse,
  )
  const [chosen, setChosen] = useState(codePackageService)
  const [error, setError] = useState('')
  const packages = useLoad({
    key: ['servicePackages'],
    load: () => onboardSupportApi.getListPackageServiceCA({ menuCode: 'SERVICE_PACKAGE' }),
  })

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      setError(chosen ? '' : 'Vui lòng chọn 1 gói dịch vụ!')
      return chosen !== '' && users.length > 0
    },
  }))

  return (
    <FormCard>
      <Picker
        selectedKey={chosen}
        disabled={!editable}
        errorText={error}
        label="Gói dịch vụ"
        listItem={(packages.data?.listServicePck ?? []).map(({ code, name }) => ({ key: code, value: name }))}
        placeholder="Chọn gói dịch vụ"
        setValue={code => {
          setChosen(code)
          patchDraft({ codePackageService: code })
          setError('')
        }}
      />
      <LabelledField
        errorText={users.length > 0 ? undefined : 'Lỗi lấy danh sách người dùng QELTO!'}
        label="Danh sách người dùng"
      >
        <CardTable
          columns={{
            STT: 10,
            'TÊN ĐĂNG NHẬP': 20,
            'HỌ TÊN NGƯỜI DÙNG': 20,
            EMAIL: 20,
            'SỐ ĐIỆN THOẠI': 15,
            'VAI TRÒ': 15,
          }}
          rows={users.map(({ userId, userName, email, phone, roleCode }, index) => [
            index + 1,
            userId,
            userName,
            email,
            phone,
            roleCode,
          ])}
        />
      </LabelledField>
    </FormCard>
  )
}
