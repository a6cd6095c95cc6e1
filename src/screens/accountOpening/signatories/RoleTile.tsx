/*
 * Draws a pressable tile with a picture and a title, and overlays a check mark when `isDone` is
 * true. The caller decides what counts as done and what a press does.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

/**
 * A `title` may contain a line break, as the one for the chief accountant does.
 */
type Props = { image: ImageSourcePropType; title: string; isDone: boolean; onPress: () => void }

/** Tile for a group of signatories, with a check mark once one of them is saved. */
export function RoleTile({ image, title, isDone, onPress }: Props) {
  return (
    <AppTouchableOpacity onPress={onPress} style={[styles.tile, innerFocusRing]}>
      <AppImage resizeMode="contain" source={image} style={styles.picture} />
      <AppText boldOrLight="bold" style={styles.title}>
        {title}
      </AppText>
      {isDone && (
        <AppImage accessibilityLabel="Đã thêm" source={AppImages.CHECK_GREEN} style={styles.check} />
      )}
    </AppTouchableOpacity>
  )
}

/**
 * The check mark is positioned absolutely, so its appearance doesn't shift the picture or title.
 * `flex: 1` lets tiles in the same row share its width equally.
 */
const styles = StyleSheet.create({
  check: {
    height: sizes.iconLarge,
    position: 'absolute',
    right: spacing.sm,
    top: spacing.sm,
    width: sizes.iconLarge,
  },
  picture: { height: 64, width: 64 },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    gap: spacing.sm,
    padding: spacing.normal,
  },
  title: { textAlign: 'center' },
})
