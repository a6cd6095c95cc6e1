/*
 * Draws one pressable list row with the customer, a record code and a coloured dot for the status.
 * The caller names the status list and may supply its own icon and colours, so one layout serves
 * several kinds of record. The status code is looked up twice, once in the colour map for the eye
 * and once in the common list for the name that screen readers announce.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useCommon } from '#/session/AppCommonProvider'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

type Props = {
  customerCode: string
  customerName: string
  /** Code of the opportunity, target or sale. */
  code: string
  /**
   * Without it, the opportunity icon is shown.
   */
  codeIcon?: ImageSourcePropType
  /**
   * Must be a code from the list named by statuses. An unknown code leaves the dot without a
   * spoken name.
   */
  status: string
  /** Code of the list of statuses, such as "OPP_STATUS" for opportunities. */
  statuses: string
  /**
   * Replaces the default colours as a whole and isn't merged with them. With only an entry for 4,
   * a row with status 1 gets a white dot.
   */
  statusColors?: Record<string, string>
  onPress: () => void
}

/** List row for an opportunity, target or sale. The colour of its dot shows the status. */
export function RecordRow(props: Props) {
  const { customerCode, customerName, code, codeIcon = AppImages.IC_OPP_CODE, onPress } = props
  // The default applies only if the prop is undefined, so an empty map turns every dot white.
  const { status, statuses, statusColors = defaultStatusColors } = props
  // The lookup may return no list, so the dot's label is read with optional chaining and the row
  // still renders without a status name.
  const { listCommonByCode } = useCommon()
  return (
    <AppTouchableOpacity onPress={onPress} style={[styles.row, innerFocusRing]}>
      <AppImage resizeMode="contain" source={AppImages.IC_OPP_COMPANY} style={styles.company} />
      <AppView style={styles.texts}>
        <AppText style={styles.customer}>{customerCode}</AppText>
        <AppView style={styles.line}>
          <AppText boldOrLight="bold" numberOfLines={1} style={styles.name}>
            {customerName}
          </AppText>
          <AppView
            accessibilityLabel={listCommonByCode(statuses)?.find(item => item.code === status)?.name}
            role="img"
            style={[styles.dot, { backgroundColor: statusColors[status] ?? colors.white }]}
          />
        </AppView>
        <AppView style={styles.line}>
          <AppImage resizeMode="contain" source={codeIcon} style={styles.mark} />
          <AppText numberOfLines={1} style={styles.code}>
            {code}
          </AppText>
        </AppView>
      </AppView>
    </AppTouchableOpacity>
  )
}

/**
 * Status "2" finds the key 2, since object keys are strings, and gives coral red. A status such as
 * "9" has no entry and falls back to white. The map can stand below the component because it is
 * read only when a row renders, after the module has run.
 */
const defaultStatusColors: Record<string, string> = {
  1: colors.darkGreen,
  2: colors.coralRed,
  3: colors.primaryBlue,
}

/**
 * The name takes the free width of its line, which keeps the dot at the right edge whatever the
 * length of the name. The texts block does the same beside the company icon, so long names are cut
 * and don't push the dot out of the row.
 */
const styles = StyleSheet.create({
  code: { color: COLORS.labelTextColor, flex: 1 },
  company: { height: sizes.touch, width: sizes.touch },
  customer: { color: colors.primaryBlue },
  dot: { borderRadius: radii.round, height: 10, width: 10 },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  mark: { height: sizes.iconSmall, width: sizes.iconSmall },
  name: { flex: 1 },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1 },
})
