/*
 * Draws one pressable row with an icon and a name, and leaves the reaction to a press to its
 * parent. It keeps no state: the highlight and the expanded state told to screen readers both
 * follow `isChosen`.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, spacing } from '#/theme/tokens'

type Props = { icon: ImageSourcePropType; screenName: string; isChosen: boolean; onPress: () => void }

/** A tool in the utility drawer. `isChosen` is true while the tool's panel is open. */
export function DrawerItem({ icon, screenName, isChosen, onPress }: Props) {
  // Later styles in the array win, so the chosen background is laid over the row's own style.
  return (
    <AppTouchableOpacity
      aria-expanded={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen, innerFocusRing]}
    >
      <AppImage resizeMode="contain" source={icon} style={styles.icon} />
      <AppText boldOrLight="bold" style={[styles.name, isChosen && styles.chosenName]}>
        {screenName}
      </AppText>
    </AppTouchableOpacity>
  )
}

/**
 * `flex: 1` gives the name the width left beside the icon, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  chosen: { backgroundColor: colors.clearBlue },
  chosenName: { color: colors.primaryBlue },
  icon: { height: 50, width: 50 },
  name: { flex: 1 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
})
