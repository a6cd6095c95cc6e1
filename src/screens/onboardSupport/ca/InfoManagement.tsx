import { type Ref, useImperativeHandle, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { FormCard } from '#/components/cards/FormCard'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { withCode } from '#/utils/withCode'
import { onboardSupportApi } from '../onboardSupportApi'
import type { Industry, Management, ValidationHandle } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { useSupportPermission } from '../useSupportPermission'
import { FieldGrid } from './FieldGrid'
import { type Option, Picker } from './Picker'
import { TextField } from './TextField'

const { SECTOR_QELTO, TURNOVER_QELTO } = AppConstants.ONBOARDING_QELTO

/** Section with the customer's sector, turnover and industry, and with the branch and RM in charge. */
export function InfoManagement({ ref, editable }: { ref?: Ref<ValidationHandle>; editable: boolean }) {
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const { listCommonByCode } = useCommon()
  const [values, setValues] = useState<Management>({
    codeBusinessTypeLst: request.codeBusinessTypeLst ?? '',
    turnover: request.turnover ?? '',
    codeIndustry: request.codeIndustry ?? '',
    codeIndustrySub: request.codeIndustrySub ?? '',
  })
  const [errors, setErrors] = useState<Partial<Management>>({})
  const industries = useIndustries(values.codeIndustry)

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      const found = Object.fromEntries(names.map(name => [name, validateCode(name, values[name])]))
      setErrors(found)
      return Object.values(found).every(error => !error)
    },
  }))

  const choose = (name: keyof Management, code: string) => {
    const changed = { ...values, [name]: code }
    if (name === 'codeIndustry') {
      changed.codeIndustrySub = ''
      // Selecting the same industry again reloads its sub-industries, in case loading them failed.
      if (code === values.codeIndustry) industries.retryChildren()
    }
    setValues(changed)
    patchDraft(changed)
    setErrors({ ...errors, [name]: validateCode(name, code) })
  }

  const options: Record<keyof Management, Option[]> = {
    codeBusinessTypeLst: (listCommonByCode(SECTOR_QELTO) ?? []).map(({ code, name }) => ({
      key: code,
      value: withCode(code, name),
    })),
    turnover: (listCommonByCode(TURNOVER_QELTO) ?? []).map(({ code, name }) => ({ key: code, value: name })),
    codeIndustry: industries.parents,
    codeIndustrySub: industries.children,
  }
  return (
    <FormCard>
      <FieldGrid
        fields={[
          ...names.map(name => (
            <Picker
              selectedKey={values[name]}
              disabled={!editable}
              errorText={errors[name] ?? ''}
              key={name}
              label={fields[name].label}
              listItem={options[name]}
              placeholder={fields[name].placeholder}
              setValue={code => choose(name, code)}
            />
          )),
          <TextField
            disabled
            key="branch"
            label="Mã chi nhánh"
            value={withCode(request.branchInfoCode, request.branchInfoName)}
          />,
          <TextField
            disabled
            key="rm"
            label="Mã RM quản lý"
            value={withCode(request.relationshipManagerId, request.relationshipManagerName)}
          />,
        ]}
      />
    </FormCard>
  )
}

/** Loads the industries, and the sub-industries of the selected one. */
function useIndustries(parent: string) {
  const permission = useSupportPermission()
  const parents = useLoad({
    key: ['industryCode', permission.rsId],
    load: () => onboardSupportApi.getIndustryCode(permission),
  })
  const children = useLoad({
    key: ['subIndustryCode', permission.rsId, parent],
    load: () => onboardSupportApi.getSubIndustryCode({ ...permission, id: parent }),
    enabled: parent !== '',
  })
  return {
    parents: optionsOf(parents.data?.data),
    children: optionsOf(children.data?.data),
    retryChildren: children.retryPress,
  }
}

const optionsOf = (industries: Industry[] = []): Option[] =>
  industries.map(({ id, loanPurpose }) => ({ key: id, value: withCode(id, loanPurpose) }))

const names = ['codeBusinessTypeLst', 'turnover', 'codeIndustry', 'codeIndustrySub'] as const

const fields: Record<keyof Management, { label: string; placeholder: string; empty: string }> = {
  codeBusinessTypeLst: { label: 'Sector', placeholder: 'Chọn sector', empty: 'Sector không được để trống!' },
  turnover: {
    label: 'Doanh thu xác định phân khúc khách hàng',
    placeholder: 'Chọn doanh thu',
    empty: 'Doanh thu không được để trống',
  },
  codeIndustry: {
    label: 'Mã ngành cha',
    placeholder: 'Chọn mã ngành cha',
    empty: 'Mã ngành cha không được để trống',
  },
  codeIndustrySub: {
    label: 'Mã ngành con',
    placeholder: 'Chọn mã ngành con',
    empty: 'Mã ngành con không được để trống',
  },
}

/** Returns the error message for the code selected in a field, or "" if the code is valid. */
function validateCode(name: keyof Management, code: string) {
  if (!code) return fields[name].empty
  const isForbidden = name === 'codeBusinessTypeLst' && ['1906', '1907'].includes(code)
  return isForbidden ? 'Vui lòng chọn sector khác 1906 và 1907' : ''
}
