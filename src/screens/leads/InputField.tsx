import { AppTextInput } from '#/components/fields/AppTextInput'
import { useAmountText } from '#/components/fields/useAmountText'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { MAX_DIGITS } from '#/utils/numbers'
import { removeExceptNumbers, removeSpace } from '#/utils/text'
import { formGrid } from './formGrid'
import { validateLead } from './leadForm'
import { checkEmpty, updateLeadInForm } from './leadFormActions'
import type { LeadRecord } from './leadTypes'

type Props = {
  label: string
  inputKey: keyof LeadRecord
  maxLength?: number
  /** "count" only accepts digits. "amount" shows thousands separators. */
  kind?: 'email' | 'phone' | 'count' | 'amount'
  isWide?: boolean
}

/** Text input for one property of the lead. `inputKey` is the property's name. */
export function InputField({ label, inputKey, maxLength, kind, isWide }: Props) {
  const text = useAppSelector(state =>
    convertString(state.potentialCustomerState.potentialGeneralInfo[inputKey]),
  )
  const hasError = useAppSelector(
    ({ potentialCustomerState: { potentialCreateError, potentialGeneralInfo } }) =>
      // Validate again, so that the error disappears as soon as the user corrects the value.
      isValidated(inputKey)
        ? potentialCreateError[inputKey] && validateLead(potentialGeneralInfo)[inputKey]
        : false,
  )
  const amount = useAmountText(text)
  const change = (typed: string, isPasted = false) => {
    if (kind !== 'amount') {
      const filter = kind === 'email' ? removeSpace : kind === 'count' ? removeExceptNumbers : convertString
      updateLeadInForm({ [inputKey]: filter(typed) })
      return
    }
    // Typed dots separate thousands ("1.500" is 1500), unless the amount already has decimals.
    const parts = isPasted || text.includes('.') ? typed.split('.') : [typed]
    const [whole = '', decimals, rest] = parts.map(removeExceptNumbers)
    const changed = decimals === undefined ? whole : `${whole || 0}.${decimals}`
    if (rest !== undefined || removeExceptNumbers(changed).length > MAX_DIGITS) return
    amount.onType(typed)
    updateLeadInForm({ [inputKey]: changed })
  }
  const isFigure = kind === 'amount' || kind === 'count'
  const shown = kind === 'amount' ? amount.text : text
  const figure = useFigureInput({
    text: shown,
    maxLength,
    onChange: change,
    ...(kind === 'count' && { isWhole: true, format: removeExceptNumbers }),
  })
  const error = kind === 'email' ? 'Không đúng định dạng email!' : translate('empty_string_error')
  return (
    <AppTextInput
      // An empty text reserves the line for the error message, so that all rows have the same height.
      errorText={figure.errorText ?? (hasError ? error : '')}
      keyboardType={kind && keyboards[kind]}
      label={label.trim()}
      maxLength={isFigure ? undefined : maxLength}
      mode="outlined"
      onBlur={() => {
        amount.onLeave()
        checkEmpty()
      }}
      onChangeText={isFigure ? figure.onChangeText : change}
      onFocus={checkEmpty}
      readPaste={isFigure ? figure.readPaste : undefined}
      style={isWide ? formGrid.wide : formGrid.cell}
      value={shown}
    />
  )
}

const keyboards = {
  email: 'email-address',
  phone: 'number-pad',
  count: 'number-pad',
  amount: 'number-pad',
} as const

function isValidated(key: keyof LeadRecord) {
  return key === 'fullName' || key === 'taxCode' || key === 'businessRegistrationNumber' || key === 'email'
}
