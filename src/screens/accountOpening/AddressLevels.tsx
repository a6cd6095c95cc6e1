import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

/** Step indicator of the address picker. Each step is a level of the address: province, district or ward. */
export function AddressLevels({ levels, current }: { levels: string[]; current: number }) {
  return levels.map((level, index) => {
    const isCurrent = index === current
    return (
      <AppView key={level} accessibilityLabel={level} style={styles.level}>
        {index > 0 && <AppView style={styles.line} />}
        {index < current ? (
          <AppImage source={AppImages.CIRCLE_CHECK} style={styles.mark} />
        ) : (
          <AppView style={[styles.mark, styles.number, isCurrent && styles.current]}>
            <AppText
              boldOrLight="bold"
              size="note"
              style={{ color: isCurrent ? colors.white : colors.black }}
            >
              {index + 1}
            </AppText>
          </AppView>
        )}
        {isCurrent && <AppText boldOrLight="bold">{level}</AppText>}
      </AppView>
    )
  })
}

const styles = StyleSheet.create({
  current: { backgroundColor: colors.primary },
  level: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  line: { backgroundColor: COLORS.greyBorder, height: 1, width: spacing.lg },
  mark: { height: sizes.iconLarge, width: sizes.iconLarge },
  number: {
    alignItems: 'center',
    backgroundColor: colors.lightGrey,
    borderRadius: radii.round,
    justifyContent: 'center',
  },
})
