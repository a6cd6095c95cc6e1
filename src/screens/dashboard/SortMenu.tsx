/*
 * Opens a sort menu from an icon button in a column title and hands the chosen column and
 * direction to the parent. The list has one sort order, shared by its columns, so the menu
 * compares that order with its own column to decide whether to highlight the button and mark an
 * option.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenuWithCheckSearch } from '#/components/menus/AppPopupMenuWithCheckSearch'
import { translate } from '#/i18n/translate'
import { radii, sizes } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import type { Order } from './topList'

type Props = {
  /** Title of the column. `orderBy` is the server's name for the column. */
  name: string
  /**
   * Also decides which directions the menu offers, and is sent back unchanged with the choice.
   */
  orderBy: string
  /** The current sort order of the list. */
  order: Order
  /**
   * Gets a complete order, so choosing from this menu replaces a sort by another column.
   */
  onChoose: (order: Order) => void
}

/** Menu that sorts a list by one column. */
export function SortMenu({ name, orderBy, order, onChoose }: Props) {
  // The DAY column can be sorted in descending order only, so its menu has a single option. The
  // keys are the values that end up in sortBy.
  const choices =
    orderBy === 'DAY'
      ? [{ key: 'DESC', text: translate('biggest_top'), icon: AppImages.IC_SORT_DESC }]
      : [
          { key: 'DESC', text: translate('top_asc'), icon: AppImages.IC_SORT_ASC },
          { key: 'ASC', text: translate('top_desc'), icon: AppImages.IC_SORT_DESC },
        ]
  // If the list is sorted by another column, no option is marked and an empty string is passed as
  // the index. For an active column with both directions, DESC gives index 0 and ASC gives 1.
  const isActive = order.orderBy === orderBy
  return (
    <AppPopupMenuWithCheckSearch
      accessibilityLabel={`Sắp xếp theo ${name}`}
      data={choices}
      isHaveSearch={false}
      onPress={({ key }) => onChoose({ orderBy, sortBy: key })}
      optionsContainerStyle={styles.menu}
      selectedIndex={isActive ? choices.findIndex(({ key }) => key === order.sortBy) : ''}
      triggerElement={
        <AppView style={SharedFormStyles.button}>
          <AppView style={[styles.button, isActive && styles.inForce]}>
            <AppImage source={AppImages.IC_SORT_DEFAULT} style={styles.picture} />
          </AppView>
        </AppView>
      }
    />
  )
}

/**
 * The last two hex digits of the highlight colour are its opacity: 33 is 51 of 255, or 20 percent.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: radii.round,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  inForce: { backgroundColor: '#5E81F433' },
  menu: { width: 240 },
  picture: { height: sizes.iconSmall, width: sizes.iconSmall },
})
