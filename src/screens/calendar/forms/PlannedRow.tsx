/*
 * Shows one planned activity in a compact row: priority, kind and description, times, repetition
 * and number of performers, followed by buttons for editing and removing. It keeps no state and
 * doesn't change the activity, so both buttons just notify the parent.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import { HIGH, type PlannedActivity, repeatOf } from './activityValues'

/**
 * `kind` is the text to display, found by the parent. The callbacks get no arguments, so the
 * parent has to bind them to this activity.
 */
type Props = { activity: PlannedActivity; kind: string; onEdit: () => void; onRemove: () => void }

/** List row of an activity that isn't saved on the server yet. */
export function PlannedRow({ activity, kind, onEdit, onRemove }: Props) {
  // An empty `performers` list is shown as one person: three performers give "+ 3", none give "+
  // 1".
  const { start, end, level, description, performers } = activity
  // Start and end go through the same format and keep their order, so the joined text reads from
  // start to end.
  const times = [start, end].map(date => formatDateTime(date, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY))
  // The star appears for the HIGH level only, so other levels look alike in this row. The repeat
  // icon appears unless `repeatOf` returns '0'. Both action labels include the description, so
  // that screen readers can tell the buttons of different rows apart.
  return (
    <AppView style={styles.row}>
      {level === HIGH && <AppImage source={AppImages.ENABLE_PRIORITY} style={styles.icon} />}
      <AppView style={styles.texts}>
        <AppText numberOfLines={1}>
          <AppText boldOrLight="bold">{kind}</AppText> - {description}
        </AppText>
        <AppView style={styles.details}>
          <AppText size="note" style={styles.note}>
            {times.join(' - ')}
          </AppText>
          {repeatOf(activity) !== '0' && <AppImage source={AppImages.REPEAT} style={styles.smallIcon} />}
        </AppView>
      </AppView>
      <AppView style={styles.badge}>
        <AppMaterialIcon color={colors.primary} name="account" size={sizes.iconSmall} />
      </AppView>
      <AppText>{` + ${performers.length || 1}`}</AppText>
      <AppTouchableOpacity
        accessibilityLabel={`Chỉnh sửa ${description}`}
        onPress={onEdit}
        style={SharedFormStyles.button}
      >
        <AppImage source={AppImages.EDITV2} style={styles.icon} />
      </AppTouchableOpacity>
      <AppTouchableOpacity
        accessibilityLabel={`${translate('delete')} ${description}`}
        onPress={onRemove}
        style={SharedFormStyles.button}
      >
        <AppImage source={AppImages.TRASH} style={styles.icon} />
      </AppTouchableOpacity>
    </AppView>
  )
}

/**
 * `texts` takes the width that the icons and buttons leave over. Together with the limit of one
 * line, this cuts off a long description instead of pushing the buttons out of the row.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.backgroundButton,
    borderRadius: radii.round,
    height: sizes.iconLarge,
    justifyContent: 'center',
    width: sizes.iconLarge,
  },
  details: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  icon: { height: sizes.icon, width: sizes.icon },
  note: { color: COLORS.labelTextColor },
  row: {
    alignItems: 'center',
    borderTopColor: colors.borderGrey,
    borderTopWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.row,
  },
  smallIcon: { height: sizes.iconSmall, width: sizes.iconSmall },
  texts: { flex: 1 },
})
