import { StyleSheet } from 'react-native'
import { useDialog } from '#/components/AppDialogProvider'
import { AppTextInput } from '#/components/AppTextInput'
import { errorDialog } from '#/components/errorDialog'
import { useAmountText } from '#/components/useAmountText'
import { removeExceptNumbers, specialCharacter } from '#/utils/text'

type Props = {
  label: string
  /** Nothing but digits; they show in groups. */
  value: string
  onChange: (digits: string) => void
}

export function AmountField({ label, value, onChange }: Props) {
  const { showDialog } = useDialog()
  const amount = useAmountText(value)
  const change = (typed: string) => {
    if (specialCharacter.test(typed)) {
      showDialog(errorDialog('Giá trị không được chứa ký tự đặc biệt!'))
      return
    }
    amount.onType(typed)
    onChange(removeExceptNumbers(typed).replace(/^0+(?=\d)/, ''))
  }
  return (
    <AppTextInput
      keyboardType="numeric"
      label={label}
      maxLength={26}
      onBlur={amount.onLeave}
      onChangeText={change}
      style={styles.field}
      value={amount.text}
    />
  )
}

const styles = StyleSheet.create({ field: { flex: 1 } })
