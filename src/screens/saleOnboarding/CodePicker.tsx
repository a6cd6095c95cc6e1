import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { spacing, type } from '#/theme/tokens'

export type CodeOption = { code: string; name: string }

type Props = {
  label: string
  /** If true, `label` isn't shown, but screen readers still read it. */
  hasNoTitle?: boolean
  options: readonly CodeOption[]
  value: string
  onChange: (code: string) => void
  isHaveSearch?: boolean
  /** Width of the menu. Set it if the options are wider than the field. */
  menuWidth?: number
  error?: string
}

/**
 * Dropdown for selecting a code. If the selected code is not among the options, the field shows the code
 * itself.
 */
export function CodePicker({
  label,
  hasNoTitle,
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
      styleTriggerText={[type.body, hasNoTitle && styles.untitled]}
      textError={error}
      title={hasNoTitle ? undefined : label}
      value={options.find(({ code }) => code === value)?.name ?? value}
    />
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, marginRight: 0 },
  menu: { minWidth: '100%', width: 'auto' },
  // Aligns the field's text with the options in the menu.
  untitled: { marginLeft: spacing.md },
})
