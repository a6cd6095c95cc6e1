import { type Ref, useImperativeHandle, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { FormCard } from '#/components/cards/FormCard'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { withCode } from '#/utils/withCode'
import { onboardSupportApi } from '../onboardSupportApi'
import type { Industry, Management, Validated } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { useSupportPermission } from '../useSupportPermission'
import { FieldGrid } from './FieldGrid'
import { type Option, Picker } from './Picker'
import { TextField } from './TextField'

const { SECTOR_QELTO, TURNOVER_QELTO } = AppConstants.ONBOARDING_QELTO

/** How the bank classes the customer, and who looks after it. */
export function InfoManagement({ ref, editable }: { ref?: Ref<Validated>; editable: boolean }) {
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const { listCommonByCode } = useCommon()
  const [values, setValues] = useState<Management>({
    codeBusinessTypeLst: request.codeBusinessTypeLst ?? '',
    turnover: request.turnover ?? '',
    codeIndustry: request.codeIndustry ?? '',
    codeIndustrySub: request.codeIndustrySub ?? '',
  })
  const [faults, setFaults] = useState<Partial<Management>>({})
  const industries = useIndustries(values.codeIndustry)

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      const found = Object.fromEntries(names.map(name => [name, faultOf(name, values[name])]))
      setFaults(found)
      return Object.values(found).every(fault => !fault)
    },
  }))

  const choose = (name: keyof Management, code: string) => {
    const changed = { ...values, [name]: code }
    if (name === 'codeIndustry') {
      changed.codeIndustrySub = ''
      // Chosen again, an industry is a way to ask again.
      if (code === values.codeIndustry) industries.retryChildren()
    }
    setValues(changed)
    patchDraft(changed)
    setFaults({ ...faults, [name]: faultOf(name, code) })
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
              chosen={values[name]}
              disabled={!editable}
              fault={faults[name] ?? ''}
              key={name}
              label={fields[name].label}
              listItem={options[name]}
              prompt={fields[name].prompt}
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

/** The industries, and those below the chosen one. */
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

const fields: Record<keyof Management, { label: string; prompt: string; empty: string }> = {
  codeBusinessTypeLst: { label: 'Sector', prompt: 'Chọn sector', empty: 'Sector không được để trống!' },
  turnover: {
    label: 'Doanh thu xác định phân khúc khách hàng',
    prompt: 'Chọn doanh thu',
    empty: 'Doanh thu không được để trống',
  },
  codeIndustry: {
    label: 'Mã ngành cha',
    prompt: 'Chọn mã ngành cha',
    empty: 'Mã ngành cha không được để trống',
  },
  codeIndustrySub: {
    label: 'Mã ngành con',
    prompt: 'Chọn mã ngành con',
    empty: 'Mã ngành con không được để trống',
  },
}

/** What is wrong with a choice, "" when nothing is. */
function faultOf(name: keyof Management, code: string) {
  if (!code) return fields[name].empty
  const isRefused = name === 'codeBusinessTypeLst' && ['1906', '1907'].includes(code)
  return isRefused ? 'Vui lòng chọn sector khác 1906 và 1907' : ''
}
