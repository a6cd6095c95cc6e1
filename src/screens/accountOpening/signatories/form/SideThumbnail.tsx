/*
 * Draws a tappable box that shows the photo if there is a non-empty `uri`, and the label
 * otherwise. The parent owns the selection and passes it in as `isSelected`.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { borders, colors, radii } from '#/theme/tokens'

type Props = { label: string; uri?: string; isSelected: boolean; onPress: () => void }

/** Thumbnail of one side of an identity document. Tap it to select that side for the next photo. */
export function SideThumbnail({ label, uri, isSelected, onPress }: Props) {
  // The accessibility label is set explicitly because the visible text disappears once a photo is
  // shown.
  return (
    <AppTouchableOpacity
      accessibilityLabel={label}
      aria-selected={isSelected}
      onPress={onPress}
      role="tab"
      style={[styles.box, isSelected && styles.selected]}
    >
      {uri ? <AppImage source={{ uri }} style={StyleSheet.absoluteFill} /> : <AppText>{label}</AppText>}
    </AppTouchableOpacity>
  )
}

/**
 * `overflow` clips the photo to the rounded corners. `selected` comes after `box` in the style
 * array, so its border wins.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderColor: colors.white,
    borderRadius: radii.control,
    borderWidth: borders.strong,
    height: 110,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 165,
  },
  selected: { borderColor: colors.primary, borderWidth: 4 },
})
