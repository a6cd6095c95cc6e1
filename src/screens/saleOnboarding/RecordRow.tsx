import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useCommon } from '#/session/AppCommonProvider'
import { insideRing } from '#/theme/innerFocusRing'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

type Props = {
  customerCode: string
  customerName: string
  /** The record's own code, behind its mark. */
  code: string
  mark?: ImageSourcePropType
  status: string
  /** The common category of the statuses, and the colours that stand for them. */
  statuses: string
  dots?: Record<string, string>
  onPress: () => void
}

/** One record of a tab; a dot tells how it stands. */
export function RecordRow(props: Props) {
  const { customerCode, customerName, code, mark = AppImages.IC_OPP_CODE, onPress } = props
  const { status, statuses, dots = defaultDots } = props
  const { listCommonByCode } = useCommon()
  return (
    <AppTouchableOpacity onPress={onPress} style={[styles.row, insideRing]}>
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
            style={[styles.dot, { backgroundColor: dots[status] ?? colors.white }]}
          />
        </AppView>
        <AppView style={styles.line}>
          <AppImage resizeMode="contain" source={mark} style={styles.mark} />
          <AppText numberOfLines={1} style={styles.code}>
            {code}
          </AppText>
        </AppView>
      </AppView>
    </AppTouchableOpacity>
  )
}

const defaultDots: Record<string, string> = {
  1: colors.darkGreen,
  2: colors.coralRed,
  3: colors.primaryBlue,
}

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
