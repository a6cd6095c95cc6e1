import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { COLORS, spacing } from '#/theme/tokens'

type Props = {
  label: string
  listItem: { key: string; text: string }[]
  chosen: string
  /** Stands in the field while nothing of the list is chosen. */
  prompt?: string
  /** Stands there in place of the chosen text. */
  value?: string | null
  setValue: (key: string) => void
  /** Where choosing again does something. */
  reportsSame?: boolean
}

/** One choice of a short list. */
export function Picker(props: Props) {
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
        reportsSame={props.reportsSame}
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
