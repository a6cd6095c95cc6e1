import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing, type } from '#/theme/tokens'
import { CompPopupAnim } from './CompPopupAnim'

type Props<T> = {
  /** Unset while the category that it comes from is missing. */
  data?: readonly T[]
  title: string
  /** It need not be one of `data`. */
  itemSelected?: T
  onPressItem: (option: T) => void
  /** Choosing what is in force calls `onPressItem` too. */
  reportsSame?: boolean
}

/** Narrows a chart to one product, term or the like; it shares a row's width with its neighbours. */
export function MenuOptionFilterChartComponent<T extends { code: string; name: string }>(props: Props<T>) {
  const { data = [], title, itemSelected, onPressItem, reportsSame } = props
  return (
    <AppView style={styles.slot}>
      <AppText style={styles.title}>{title}</AppText>
      <CompPopupAnim
        accessibilityLabel={title}
        isHaveSearch={false}
        listOption={data.map(option => ({ key: option.code, option, text: option.name }))}
        onPress={({ option }) => onPressItem(option)}
        popupMenuStyle={styles.menu}
        reportsSame={reportsSame}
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
