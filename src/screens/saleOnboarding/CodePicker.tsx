import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { spacing, type } from '#/theme/tokens'

export type Choice = { code: string; name: string }

type Props = {
  label: string
  /** Where another text says what the field is. */
  isUntitled?: boolean
  options: readonly Choice[]
  value: string
  onChange: (code: string) => void
  isHaveSearch?: boolean
  /** For options that are wider than the field. */
  menuWidth?: number
  error?: string
}

/** A choice among codes. One that is no option any more stays, though only its code shows. */
export function ChoiceField({
  label,
  isUntitled,
  options,
  value,
  onChange,
  isHaveSearch = false,
  menuWidth,
  error,
}: Props) {
  return (
    <CompPopupAnim
      accessibilityLabel={label}
      hasError={!!error}
      isHaveSearch={isHaveSearch}
      listOption={options.map(({ code, name }) => ({ key: code, text: name }))}
      onPress={({ key }) => onChange(String(key))}
      popupMenuStyle={menuWidth ? { width: menuWidth } : styles.menu}
      selectedIndex={value}
      styleProps={styles.field}
      styleTriggerText={[type.body, isUntitled && styles.untitled]}
      textError={error}
      title={isUntitled ? undefined : label}
      value={options.find(({ code }) => code === value)?.name ?? value}
    />
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, marginRight: 0 },
  menu: { minWidth: '100%', width: 'auto' },
  // Level with the options below it; otherwise with the title above it.
  untitled: { marginLeft: spacing.md },
})
