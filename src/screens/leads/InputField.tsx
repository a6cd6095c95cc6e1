import { AppTextInput } from '#/components/fields/AppTextInput'
import { useAmountText } from '#/components/fields/useAmountText'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { removeExceptNumbers, removeSpace } from '#/utils/text'
import { formGrid } from './formGrid'
import { errorsOf } from './leadForm'
import { changeLead, checkEmpty } from './leadFormActions'
import type { LeadRecord } from './leadTypes'

type Props = {
  label: string
  inputKey: keyof LeadRecord
  maxLength?: number
  /** A count holds nothing but digits; so does a new amount, which shows them in groups. */
  kind?: 'email' | 'phone' | 'count' | 'amount'
  isWide?: boolean
}

/** One text of the lead in the form. */
export function InputField({ label, inputKey, maxLength, kind, isWide }: Props) {
  const text = useAppSelector(state =>
    convertString(state.potentialCustomerState.potentialGeneralInfo[inputKey]),
  )
  const isWrong = useAppSelector(
    ({ potentialCustomerState: { potentialCreateError, potentialGeneralInfo } }) =>
      // Said once the field has been left, and no longer than it is true.
      isChecked(inputKey)
        ? potentialCreateError[inputKey] && errorsOf(potentialGeneralInfo)[inputKey]
        : false,
  )
  const amount = useAmountText(text)
  const change = (typed: string) => {
    if (kind !== 'amount') {
      const filter = kind === 'email' ? removeSpace : kind === 'count' ? removeExceptNumbers : convertString
      changeLead({ [inputKey]: filter(typed) })
      return
    }
    // A stored amount may have decimals, which can be changed but not begun.
    const parts = text.includes('.') ? typed.split('.') : [typed]
    const [whole = '', decimals, rest] = parts.map(removeExceptNumbers)
    const changed = decimals === undefined ? whole : `${whole || 0}.${decimals}`
    if (rest !== undefined || removeExceptNumbers(changed).length > MOST_DIGITS) return
    amount.onType(typed)
    changeLead({ [inputKey]: changed })
  }
  const error = kind === 'email' ? 'Không đúng định dạng email!' : translate('empty_string_error')
  return (
    <AppTextInput
      // Every field keeps the line for it, so that the rows stand evenly.
      errorText={isWrong ? error : ''}
      keyboardType={kind && keyboards[kind]}
      label={label.trim()}
      maxLength={maxLength}
      mode="outlined"
      onBlur={() => {
        amount.onLeave()
        checkEmpty()
      }}
      onChangeText={change}
      onFocus={checkEmpty}
      style={isWide ? formGrid.wide : formGrid.cell}
      value={kind === 'amount' ? amount.text : text}
    />
  )
}

const keyboards = {
  email: 'email-address',
  phone: 'number-pad',
  count: 'number-pad',
  amount: 'number-pad',
} as const

function isChecked(key: keyof LeadRecord) {
  return key === 'fullName' || key === 'taxCode' || key === 'businessRegistrationNumber' || key === 'email'
}

/** No request carries an amount of more digits exactly. */
const MOST_DIGITS = 15
