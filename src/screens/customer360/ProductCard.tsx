/*
 * Draws one product group as a small box with picture, name, total balance and number of
 * contracts. `item` describes the group itself, while `group` holds what the customer has in it
 * and may be absent. Without contracts the box turns grey and loses its count.
 */
import { StyleSheet } from 'react-native'
import type { ProductGroupTypeDTO, ServiceProductGroupDTO } from '#/company/data/productTypes'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { parseNumberToString } from '#/utils/numbers'

/**
 * Keyed by `groupCode`. A code that isn't listed here gets `IC_COMMERCE`.
 */
const pictures = new Map([
  ['HDV', AppImages.IC_CREDIT],
  ['THE', AppImages.IC_CARD],
  ['BL', AppImages.IC_INSURRANCE],
  ['TD', AppImages.IC_RAISE_CAPITAL],
  ['SPS', AppImages.IC_SPS],
  ['BH', AppImages.IC_BH],
])

type Props = {
  item: ProductGroupTypeDTO
  /** The customer's contracts in one product group. */
  group?: ServiceProductGroupDTO
}

export function ProductCard({ item, group }: Props) {
  const count = group?.data.length ?? 0
  // Without a group this is Number(undefined), which is NaN, and the total is left out. A balance
  // of 2,500,000 gives 2.5. A null balance would become 0 and still show a total.
  const millions = Number(group?.balance) / 1_000_000
  return (
    <AppView style={[styles.card, count === 0 && styles.unused]}>
      <AppImage source={pictures.get(item.groupCode) ?? AppImages.IC_COMMERCE} style={styles.picture} />
      <AppView>
        <AppText boldOrLight="bold">{item.groupName}</AppText>
        {!Number.isNaN(millions) && (
          <AppText>
            {`${translate('total')}: `}
            <AppText boldOrLight="bold" style={styles.figure}>
              {parseNumberToString(millions, 2)}
            </AppText>
            {' tr.đ'}
          </AppText>
        )}
      </AppView>
      {count > 0 && (
        <AppText boldOrLight="bold" size="note" style={[styles.count, styles.figure]}>
          {count}
        </AppText>
      )}
    </AppView>
  )
}

/**
 * The count is positioned absolutely, so it doesn't shift the centred picture and text.
 */
const styles = StyleSheet.create({
  card: {
    minWidth: 250,
    height: 96,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.xl,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  unused: { backgroundColor: colors.borderGrey },
  picture: { width: 40, height: 40 },
  count: { position: 'absolute', top: spacing.xs, right: spacing.sm },
  figure: { color: colors.primaryBlue },
})
