import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { COLORS, spacing } from '#/theme/tokens'

type Props = {
  label: string
  listItem: { key: string; text: string }[]
  selectedKey: string
  /** Shown while no option is selected. */
  placeholder?: string
  /** Text to show in the field instead of the selected option's own text. */
  value?: string | null
  setValue: (key: string) => void
  /** If true, selecting the current option again also calls `setValue`. */
  notifiesOnReselect?: boolean
}

/** Labelled picker for one option of a short list. */
export function Picker(props: Props) {
  const { label, listItem, selectedKey, placeholder, setValue } = props
  const item = listItem.find(({ key }) => key === selectedKey)
  return (
    <AppView>
      <AppText style={styles.label}>{label}</AppText>
      <CompPopupAnim
        accessibilityLabel={label}
        flatListStyle={styles.list}
        isHaveSearch={false}
        listOption={listItem}
        onPress={({ key }) => setValue(key)}
        popupMenuStyle={styles.menu}
        prompt={placeholder}
        notifiesOnReselect={props.notifiesOnReselect}
        selectedIndex={item?.key ?? ''}
        styleProps={styles.picker}
        styleTriggerElement={styles.trigger}
        styleTriggerText={styles.text}
        value={item && props.value}
      />
    </AppView>
  )
}

/** Height of the picker's field without its label. Fields next to the picker use the same height. */
export const pickerHeight = 42

const styles = StyleSheet.create({
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  list: { maxHeight: 200 },
  menu: { width: '100%' },
  picker: { marginRight: 0 },
  text: { marginLeft: spacing.md },
  trigger: { height: pickerHeight },
})
