import { type Ref, useImperativeHandle, useState } from 'react'
import { useAppSelector } from '#/store/hooks'
import { formatTypedDay } from '#/utils/typedDay'
import { CollapsibleInfoCard } from '../CollapsibleInfoCard'
import type { ChiefAccountant, OnboardSupportRequest, ValidationHandle } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import {
  type AccountantField,
  accountantFields,
  answers,
  HAS,
  MAX_EMAIL_LENGTH,
  validateField,
} from './accountantFields'
import { FieldGrid } from './FieldGrid'
import { Picker } from './Picker'
import { TextField } from './TextField'

type Props = {
  ref?: Ref<ValidationHandle>
  editable: boolean
  /** Called when the user selects whether the company has a chief accountant. */
  onChangeAccountant: (infoChfAccountant: string) => void
}

type Errors = { [Field in keyof ChiefAccountant]?: string }

/** Form for the chief accountant's data. Its first field asks whether the company has a chief accountant. */
export function InfoChiefAccountant({ ref, editable, onChangeAccountant }: Props) {
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const [values, setValues] = useState(() => valuesOf(request))
  const [errors, setErrors] = useState<Errors>({})
  const isLocked = request.infoChfAccountant === HAS && !request.isFix
  const disabled = !editable || isLocked

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      // The user can't edit locked fields, so don't validate them.
      const found = isLocked ? {} : validateAccountant(values)
      setErrors(found)
      return Object.values(found).every(error => !error)
    },
  }))

  const selectAnswer = (infoChfAccountant: string) => {
    onChangeAccountant(infoChfAccountant)
    const has = infoChfAccountant === HAS
    // Keep the accountant's data in the form, in case the user selected by mistake that the company has none.
    setValues({ ...values, infoChfAccountant })
    saveInDraft({ ...(has ? values : valuesOf({})), infoChfAccountant })
    setErrors(has ? { ...errors, infoChfAccountant: '' } : {})
  }
  const change = ({ name }: AccountantField, text: string) => {
    const changed = { ...values, [name]: text }
    setValues(changed)
    // Update the draft on every keystroke, because it may be saved while the user is still typing.
    saveInDraft(changed)
  }
  const finishEditing = (field: AccountantField, text: string) => {
    change(field, text)
    setErrors({ ...errors, [field.name]: validateField(field, text) })
  }

  const renderField = (field: AccountantField) => {
    const { name, label } = field
    const value = values[name]
    const common = { disabled, errorText: errors[name] ?? '', label }
    if (field.kind === 'choice') {
      return (
        <Picker
          {...common}
          selectedKey={value}
          key={name}
          listItem={field.options}
          placeholder={field.placeholder}
          setValue={key => finishEditing(field, key)}
        />
      )
    }
    if (field.kind === 'day') {
      return (
        <TextField
          {...common}
          key={name}
          keyboardType="numeric"
          onChangeText={text => change(field, formatTypedDay(text, value))}
          onEndEditing={() => finishEditing(field, value)}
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
        onEndEditing={() => finishEditing(field, normaliseText(field, value))}
        value={value}
      />
    )
  }

  return (
    <CollapsibleInfoCard title="3. Thông tin kế toán trưởng">
      <FieldGrid
        fields={[
          <Picker
            selectedKey={values.infoChfAccountant}
            disabled={disabled}
            errorText={errors.infoChfAccountant ?? ''}
            key="answer"
            label="Doanh nghiệp có kế toán trưởng"
            listItem={answers}
            placeholder="Chọn thông tin"
            setValue={selectAnswer}
          />,
          null,
          ...(values.infoChfAccountant === HAS
            ? accountantFields.map(field => field && renderField(field))
            : []),
        ]}
      />
    </CollapsibleInfoCard>
  )
}

const normaliseText = ({ name }: AccountantField, text: string) =>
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

/** Leaves out an e-mail address that is too long, because drafts are saved without validation. */
function saveInDraft(accountant: ChiefAccountant) {
  const isTooLong = accountant.emailChfAccountant.length > MAX_EMAIL_LENGTH
  patchDraft(isTooLong ? { ...accountant, emailChfAccountant: '' } : accountant)
}

function validateAccountant(values: ChiefAccountant): Errors {
  if (!values.infoChfAccountant) return { infoChfAccountant: 'Thông tin kế toán trưởng không được để trống!' }
  if (values.infoChfAccountant !== HAS) return {}
  const fields = accountantFields.filter(field => field !== null)
  return Object.fromEntries(fields.map(field => [field.name, validateField(field, values[field.name], true)]))
}
