/*
 * Edits an amount that the parent keeps without separators, while `useAmountText` supplies the
 * text on display. `useFigureInput` passes input to `change`, where the whole part and the
 * decimals are cleaned separately and joined again for the parent.
 */
import { StyleSheet } from 'react-native'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { useAmountText } from '#/components/fields/useAmountText'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { removeExceptNumbers, specialCharacter } from '#/utils/text'

type Props = {
  label: string
  /** Amount without thousands separators, such as "12500.5". */
  value: string
  onChange: (digits: string) => void
}

export function AmountField({ label, value, onChange }: Props) {
  const { showDialog } = useDialog()
  const amount = useAmountText(value)
  const change = (typed: string, isPasted: boolean) => {
    // The user can paste decimals and edit existing ones, but typing a decimal point into an amount without
    // decimals is an error.
    const [whole = '', decimals] = isPasted || value.includes('.') ? typed.split(/\.(.*)/) : [typed]
    // Returns before `onType` and `onChange`, so the parent's amount stays as it was.
    if (specialCharacter.test(whole + (decimals ?? ''))) {
      showDialog(errorDialog('Giá trị không được chứa ký tự đặc biệt!'))
      return
    }
    amount.onType(typed)
    // Drops leading zeros but keeps the last digit: "007" becomes "7" and "000" becomes "0".
    const digits = removeExceptNumbers(whole).replace(/^0+(?=\d)/, '')
    // Deleting the 5 of "12500.5" leaves empty decimals, not undefined ones, so the point stays
    // and another decimal can be typed. A pasted ".5" becomes "0.5".
    onChange(decimals === undefined ? digits : `${digits || 0}.${removeExceptNumbers(decimals)}`)
  }
  const figure = useFigureInput({ text: amount.text, maxLength: 26, onChange: change })
  return (
    <AppTextInput
      errorText={figure.errorText}
      keyboardType="numeric"
      label={label}
      onBlur={amount.onLeave}
      onChangeText={figure.onChangeText}
      readPaste={figure.readPaste}
      style={styles.field}
      value={amount.text}
    />
  )
}

const styles = StyleSheet.create({ field: { flex: 1 } })
