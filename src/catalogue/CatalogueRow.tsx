import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = { text?: string; icon?: ImageSourcePropType; chosen: boolean; onPress: () => void }

/** Selectable category or product in a list. */
export function CatalogueRow({ text, icon, chosen, onPress }: Props) {
  return (
    <AppTouchableOpacity
      aria-selected={chosen}
      onPress={onPress}
      role="option"
      style={[styles.row, chosen && styles.chosen, innerFocusRing]}
    >
      {icon && <AppImage resizeMode="contain" source={icon} style={styles.icon} />}
      <AppText boldOrLight="bold" style={[styles.text, chosen && styles.chosenText]}>
        {text}
      </AppText>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: colors.clearBlue },
  chosenText: { color: colors.primaryBlue },
  icon: { height: sizes.iconLarge, width: sizes.iconLarge },
  row: {
    alignItems: 'center',
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    marginHorizontal: spacing.sm,
    minHeight: spacing.xxl,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.sm,
  },
  text: { flex: 1 },
})
