import { StyleSheet } from 'react-native'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { CompPopupAnim } from '#/components/CompPopupAnim'
import { COLORS, spacing } from '#/theme/tokens'

type Props<Key> = {
  label: string
  listItem: { key: Key; text: string }[]
  chosen: Key | ''
  /** Stands in the field while nothing of the list is chosen. */
  prompt?: string
  /** Stands there in place of the chosen text. */
  value?: string | null
  setValue: (key: Key) => void
}

/** One choice of a short list. */
export function Picker<Key extends string | number>(props: Props<Key>) {
  const { label, listItem, chosen, prompt, setValue } = props
  const item = listItem.find(({ key }) => key === chosen)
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
        prompt={prompt}
        selectedIndex={item?.key ?? ''}
        styleProps={styles.picker}
        styleTriggerElement={styles.trigger}
        styleTriggerText={styles.text}
        value={item && props.value}
      />
    </AppView>
  )
}

/** Fields beside a picker take its height. */
export const pickerHeight = 42

const styles = StyleSheet.create({
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  list: { maxHeight: 200 },
  menu: { width: '100%' },
  picker: { marginRight: 0 },
  text: { marginLeft: spacing.md },
  trigger: { height: pickerHeight },
})
