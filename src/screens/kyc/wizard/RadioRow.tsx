/*
 * Shows numeric options as a row of radio buttons and reports the chosen one as a number.
 */
import { StyleSheet } from 'react-native'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { spacing } from '#/theme/tokens'

type Props = {
  label: string
  /**
   * `value` is also the React key, so it must be unique within the list.
   */
  options: { value: number; text: string }[]
  value: number
  onChange: (value: number) => void
}

/**
 * The value from the group goes through `Number`, so a choice that is reported as the text "1"
 * still reaches `onChange` as 1.
 */
export function RadioRow({ label, options, value, onChange }: Props) {
  return (
    <AppRadioButtonGroup
      accessibilityLabel={label}
      onValueChange={chosen => onChange(Number(chosen))}
      style={styles.options}
      value={value}
    >
      {options.map(option => (
        <AppRadioButton key={option.value} style={styles.option} value={option.value}>
          {option.text}
        </AppRadioButton>
      ))}
    </AppRadioButtonGroup>
  )
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row-reverse' },
  options: { flexDirection: 'row', gap: spacing.normal },
})
