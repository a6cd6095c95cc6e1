import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDialog } from '#/components/AppDialogProvider'
import { AppTextInput } from '#/components/AppTextInput'
import { errorDialog } from '#/components/errorDialog'
import { appFormatMoney } from '#/utils/numbers'
import { removeExceptNumbers, specialCharacter } from '#/utils/text'

type Props = {
  label: string
  /** Nothing but digits; they show in groups. */
  value: string
  onChange: (digits: string) => void
}

export function AmountField({ label, value, onChange }: Props) {
  const { showDialog } = useDialog()
  // New groups send the cursor to the end: a text that is mended in its middle keeps those it has until it is left.
  const [mended, setMended] = useState<string>()
  const shown = mended ?? appFormatMoney(value)
  const change = (typed: string) => {
    if (specialCharacter.test(typed)) {
      showDialog(errorDialog('Giá trị không được chứa ký tự đặc biệt!'))
      return
    }
    const isAtEnd = typed.startsWith(shown) || shown.startsWith(typed)
    setMended(isAtEnd ? undefined : typed.replace(/[^\d,]/g, ''))
    onChange(removeExceptNumbers(typed).replace(/^0+(?=\d)/, ''))
  }
  return (
    <AppTextInput
      keyboardType="numeric"
      label={label}
      maxLength={26}
      onBlur={() => setMended(undefined)}
      onChangeText={change}
      style={styles.field}
      value={shown}
    />
  )
}

const styles = StyleSheet.create({ field: { flex: 1 } })
