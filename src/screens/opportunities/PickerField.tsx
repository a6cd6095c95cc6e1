/*
 * Shows a label above a popup picker and hands the chosen option back to the parent as text. The
 * component holds no state: the parent passes `value` in and has to store what `onChange` reports
 * for the choice to stay.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import type { FilterOption } from '#/store/createListFilterSlice'
import { COLORS, spacing, type } from '#/theme/tokens'
import { convertString } from '#/utils/empty'

export type PickerOptions = { options: FilterOption[]; disabled?: boolean }

type Props = PickerOptions & { label: string; value: string; onChange: (value: string) => void }

/** Picker with a label. A value that is not among the options is kept, but not shown. */
export function PickerField({ label, options, disabled, value, onChange }: Props) {
  // `selectedIndex` gets the option's value, not its position in the list. `convertString` runs on
  // the chosen value first, because `onChange` takes a string.
  return (
    <AppView style={styles.field}>
      <AppText style={styles.label}>{label}</AppText>
      <CompPopupAnim
        accessibilityLabel={label}
        disabled={disabled}
        listOption={options}
        onPress={option => onChange(convertString(option.value))}
        selectedIndex={value}
        styleProps={styles.picker}
        styleTriggerText={styles.text}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  picker: { marginRight: 0 },
  text: { ...type.body, marginLeft: spacing.md },
})
