import { type Ref, useImperativeHandle, useState } from 'react'
import { useAppSelector } from '#/store/hooks'
import { maskDay } from '#/utils/typedDay'
import { FoldCard } from '../CollapsibleInfoCard'
import type { ChiefAccountant, OnboardSupportRequest, Validated } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { type AccountantField, accountantFields, answers, faultOf, HAS } from './accountantFields'
import { FieldGrid } from './FieldGrid'
import { Picker } from './Picker'
import { TextField } from './TextField'

type Props = {
  ref?: Ref<Validated>
  editable: boolean
  /** Told of every answer to whether there is a chief accountant, before it is in the draft. */
  onChangeAccountant: (infoChfAccountant: string) => void
}

type Faults = { [Field in keyof ChiefAccountant]?: string }

/** The chief accountant, if there is one. */
export function InfoChiefAccountant({ ref, editable, onChangeAccountant }: Props) {
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const [values, setValues] = useState(() => valuesOf(request))
  const [faults, setFaults] = useState<Faults>({})
  const isStored = request.infoChfAccountant === HAS && !request.isFix
  const disabled = !editable || isStored

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      // Nobody could mend what is wrong with a stored one.
      const found = isStored ? {} : faultsOf(values)
      setFaults(found)
      return Object.values(found).every(fault => !fault)
    },
  }))

  const chooseAnswer = (infoChfAccountant: string) => {
    onChangeAccountant(infoChfAccountant)
    const has = infoChfAccountant === HAS
    // What has been typed comes back with another "yes".
    setValues({ ...values, infoChfAccountant })
    patchDraft({ ...(has ? values : valuesOf({})), infoChfAccountant })
    setFaults(has ? { ...faults, infoChfAccountant: '' } : {})
  }
  const change = ({ name }: AccountantField, text: string) => {
    const changed = { ...values, [name]: text }
    setValues(changed)
    // At every letter: a button can be touched while the field still has the keyboard.
    patchDraft(changed)
  }
  const leave = (field: AccountantField, text: string) => {
    change(field, text)
    setFaults({ ...faults, [field.name]: faultOf(field, text) })
  }

  const draw = (field: AccountantField) => {
    const { name, label } = field
    const value = values[name]
    const common = { disabled, fault: faults[name] ?? '', label }
    if (field.kind === 'choice') {
      return (
        <Picker
          {...common}
          chosen={value}
          key={name}
          listItem={field.options}
          prompt={field.prompt}
          setValue={key => leave(field, key)}
        />
      )
    }
    if (field.kind === 'day') {
      return (
        <TextField
          {...common}
          key={name}
          keyboardType="numeric"
          onChangeText={text => change(field, maskDay(text, value))}
          onEndEditing={() => leave(field, value)}
          value={value}
        />
      )
    }
    return (
      <TextField
        {...common}
        key={name}
        keyboardType={field.keyboardType}
        maxLength={field.maxLength}
        onChangeText={text => change(field, text)}
        onEndEditing={() => leave(field, tidy(field, value))}
        value={value}
      />
    )
  }

  return (
    <FoldCard title="3. Thông tin kế toán trưởng">
      <FieldGrid
        fields={[
          <Picker
            chosen={values.infoChfAccountant}
            disabled={disabled}
            fault={faults.infoChfAccountant ?? ''}
            key="answer"
            label="Doanh nghiệp có kế toán trưởng"
            listItem={answers}
            prompt="Chọn thông tin"
            setValue={chooseAnswer}
          />,
          null,
          ...(values.infoChfAccountant === HAS ? accountantFields.map(field => field && draw(field)) : []),
        ]}
      />
    </FoldCard>
  )
}

const tidy = ({ name }: AccountantField, text: string) =>
  name === 'representNameChfAccountant' ? text.trim().replace(/\s{2,}/g, ' ') : text.trim()

function valuesOf(request: Partial<OnboardSupportRequest>): ChiefAccountant {
  return {
    infoChfAccountant: request.infoChfAccountant ?? '',
    representNameChfAccountant: request.representNameChfAccountant ?? '',
    genderChfAccountant: request.genderChfAccountant ?? '',
    dateOfBirthChfAccountant: request.dateOfBirthChfAccountant ?? '',
    idTypeChfAccountant: request.idTypeChfAccountant ?? '',
    idCodeChfAccountant: request.idCodeChfAccountant ?? '',
    dateOfIssueChfAccountant: request.dateOfIssueChfAccountant ?? '',
    placeOfIssueChfAccountant: request.placeOfIssueChfAccountant ?? '',
    addressChfAccountant: request.addressChfAccountant ?? '',
    phoneNoChfAccountant: request.phoneNoChfAccountant ?? '',
    emailChfAccountant: request.emailChfAccountant ?? '',
  }
}

function faultsOf(values: ChiefAccountant): Faults {
  if (!values.infoChfAccountant) return { infoChfAccountant: 'Thông tin kế toán trưởng không được để trống!' }
  if (values.infoChfAccountant !== HAS) return {}
  const fields = accountantFields.filter(field => field !== null)
  return Object.fromEntries(fields.map(field => [field.name, faultOf(field, values[field.name], true)]))
}
