import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing, type } from '#/theme/tokens'
import { CompPopupAnim } from './CompPopupAnim'

type Props<T> = {
  /** Options to select from. Undefined if the server returned none. */
  data?: readonly T[]
  title: string
  /** Selected option. It may be missing from `data`. */
  itemSelected?: T
  onPressItem: (option: T) => void
  /** If true, `onPressItem` is also called when the selected option is tapped again. */
  notifiesOnReselect?: boolean
}

/** Drop-down for filtering a chart, for example by product. */
export function MenuOptionFilterChartComponent<T extends { code: string; name: string }>(props: Props<T>) {
  const { data = [], title, itemSelected, onPressItem, notifiesOnReselect } = props
  return (
    <AppView style={styles.slot}>
      <AppText style={styles.title}>{title}</AppText>
      <CompPopupAnim
        accessibilityLabel={title}
        isHaveSearch={false}
        listOption={data.map(option => ({ key: option.code, option, text: option.name }))}
        onPress={({ option }) => onPressItem(option)}
        popupMenuStyle={styles.menu}
        notifiesOnReselect={notifiesOnReselect}
        selectedIndex={itemSelected?.code ?? ''}
        styleProps={styles.field}
        styleTriggerText={styles.text}
        value={itemSelected?.name || 'Chọn sản phẩm'}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  field: { marginRight: 0 },
  menu: { width: 350 },
  slot: { flex: 1 },
  text: { ...type.body, marginLeft: spacing.md, marginRight: -spacing.md },
  title: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
})
