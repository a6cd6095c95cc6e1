/*
 * Draws one row of the birthday list in one of two layouts, chosen by whether the birthday has a
 * `position`. With one, the row describes a contact person and names the customer on a second
 * line; without one, it describes the customer itself. Both layouts build their small
 * icon-and-text pairs with the same helper and format the date the same way. The action menu
 * follows at the end of the row and gets the section title passed through, because undoing a
 * failed deletion needs it.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import { BirthdayAction, type BirthdayProps } from './BirthdayAction'
import type { BirthdayNotice } from './notifyBirthdayApi'
import { openCustomer } from './openTarget'

/** Birthday of a customer or of one of its contact persons. Tapping it opens the customer. */
export function BirthdayItem({ birthday, group }: BirthdayProps) {
  // An empty `position` is what marks a birthday as the customer's own. `segment` is only needed
  // to open the customer.
  const { customerCode, position, segment } = birthday
  return (
    <AppTouchableOpacity
      role="listitem"
      onPress={() => openCustomer(customerCode, segment)}
      style={[styles.row, innerFocusRing]}
    >
      {position ? <Person {...birthday} /> : <Company {...birthday} />}
      <BirthdayAction group={group} birthday={birthday} />
    </AppTouchableOpacity>
  )
}

/**
 * Returns a fragment, so the tile and the texts become direct children of the row and take part in
 * its flex layout and gap.
 */
function Company({ customerCode, customerName, dateOfBirth }: BirthdayNotice) {
  return (
    <>
      <AppView style={styles.tile}>
        <AppImage source={AppImages.IC_COMPANY} style={styles.company} />
      </AppView>
      <AppView style={styles.texts}>
        <AppText style={styles.code}>{customerCode}</AppText>
        <AppText boldOrLight="bold" numberOfLines={1}>
          {customerName}
        </AppText>
        <Detail icon="cake-variant" text={dayOf(dateOfBirth)} />
      </AppView>
    </>
  )
}

/**
 * Adds the phone number and the age, which the customer layout leaves out. The age is appended to
 * the date only when it is set: an age of 40 adds " - 40" and the translated word for age.
 */
function Person(person: BirthdayNotice) {
  const { customerCode, customerName, position, fullName, phone, dateOfBirth, age } = person
  return (
    <>
      <AppImage source={AppImages.IC_GAY} style={styles.person} />
      <AppView style={styles.texts}>
        <AppText boldOrLight="bold" numberOfLines={1}>
          {position} - {fullName}
        </AppText>
        <AppText numberOfLines={1} style={styles.code}>
          {customerCode} -{' '}
          <AppText boldOrLight="bold" style={styles.code}>
            {customerName}
          </AppText>
        </AppText>
        <AppView style={styles.details}>
          <Detail icon="phone" text={phone} />
          <Detail icon="cake-variant" text={dayOf(dateOfBirth) + (age && ` - ${age}${translate('age')}`)} />
        </AppView>
      </AppView>
    </>
  )
}

/**
 * The icon and the text share one grey label colour, so these details stand back behind the names.
 */
function Detail({ icon, text }: { icon: MaterialIconName; text: string }) {
  return (
    <AppView style={styles.detail}>
      <AppMaterialIcon color={COLORS.labelTextColor} name={icon} size={sizes.iconSmall} />
      <AppText size="note" style={styles.detailText}>
        {text}
      </AppText>
    </AppView>
  )
}

/**
 * Keeps the date format the same for customers and contact persons.
 */
const dayOf = (date: string) => formatDateTime(date, AppConstants.FORMAT_DATE_TIME.DD_MM_YYYY)

/**
 * The company image is 30 wide inside a tile of 40, which leaves 5 on each side. The person image
 * is 40 wide without a tile, so the texts start at the same distance from the left in both
 * layouts. `details` wraps, so the birthday moves below the phone number when both don't fit on
 * one line.
 */
const styles = StyleSheet.create({
  code: { color: colors.primaryBlue },
  company: { height: 30, width: 30 },
  detail: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  details: { columnGap: spacing.md, flexDirection: 'row', flexWrap: 'wrap' },
  detailText: { color: COLORS.labelTextColor },
  person: { height: 40, width: 40 },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: 75,
    paddingLeft: spacing.normal,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1 },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderRadius: radii.card,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
})
