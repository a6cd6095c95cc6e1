import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  icon?: MaterialIconName
  text?: string
  accessibilityLabel?: string
  /** If omitted, the tile can't be pressed. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Shown instead of `icon` and `text`. */
  children?: ReactNode
}

/** Tile for uploading, viewing or downloading a contract document. */
export function UploadTile({ icon, text, accessibilityLabel, onPress, style, children }: Props) {
  const content = children ?? (
    <>
      {icon && <AppMaterialIcon color={colors.white} name={icon} size={sizes.iconLarge} />}
      {text && (
        <AppText boldOrLight="bold" style={styles.text}>
          {text}
        </AppText>
      )}
    </>
  )
  if (!onPress) return <AppView style={[styles.tile, style]}>{content}</AppView>
  return (
    <AppTouchableOpacity
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      {content}
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  text: { color: colors.white },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.busyDim,
    borderRadius: radii.card,
    gap: spacing.sm,
    height: 140,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 210,
  },
})
