/*
 * Shows a picture above a label in a touchable card whose width follows the window, with an
 * optional badge in the corner for a count. It holds no state, so the badge changes only when the
 * parent passes another count.
 */
import { type ImageSourcePropType, StyleSheet, useWindowDimensions } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppTouchableOpacity } from './AppTouchableOpacity'

type Props = {
  image: ImageSourcePropType
  label: string
  /** Number of pending items, shown as a badge. */
  count?: number
  onPress: () => void
}

/** Large button with a picture and a label. */
export function Tile({ image, label, count, onPress }: Props) {
  // The hook renders the tile again when the window is resized or rotated. In a window 1000 wide,
  // a tile is 275 wide, so three take 825 and leave 175 for gaps and margins.
  const { width } = useWindowDimensions()
  // Neither 0 nor undefined gives a badge. The `!!` is needed because a bare 0 would be rendered
  // outside a text element. A count of 99 is shown as it is and 100 as "99+", so that it fits the
  // fixed width of the badge.
  return (
    <AppTouchableOpacity onPress={onPress} style={[styles.tile, { width: width * 0.275 }]}>
      <AppImage resizeMode="contain" source={image} style={styles.picture} />
      <AppText boldOrLight="bold" size="title" style={styles.label}>
        {label}
      </AppText>
      {!!count && (
        <AppView style={styles.badge}>
          <AppText boldOrLight="bold" size="note" style={styles.count}>
            {count > 99 ? '99+' : count}
          </AppText>
        </AppView>
      )}
    </AppTouchableOpacity>
  )
}

/**
 * The badge is positioned absolutely, so the picture and the label stay centred whether it is
 * shown or not.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.red,
    borderRadius: radii.round,
    borderWidth: borders.strong,
    height: 35,
    justifyContent: 'center',
    position: 'absolute',
    right: 15,
    top: 15,
    width: 35,
  },
  count: { color: colors.red },
  label: { textAlign: 'center' },
  picture: { height: 80, width: 80 },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    gap: spacing.normal,
    height: 180,
    justifyContent: 'center',
    paddingHorizontal: spacing.normal,
  },
})
