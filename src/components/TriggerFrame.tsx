/*
 * Draws a bordered box with the caller's content on the left and one of two pictures at the right
 * end. It handles no press itself, so whoever uses it has to make it touchable.
 */
import type { ReactNode } from 'react'
import { Image, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { AppText } from './AppText'
import { AppView } from './AppView'

type Props = {
  /** Stands on the top border and breaks its line. */
  label?: string
  /**
   * The name picks both the image in `AppImages` and its size in `pictureStyles`; a further name
   * needs an entry in each.
   */
  picture: 'DROP_DOWN' | 'SEARCH_V2'
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The bordered box of every picker's own trigger. */
export function TriggerFrame({ label, picture, style, children }: Props) {
  return (
    <AppView style={[styles.frame, style]}>
      {label && <AppText style={styles.label}>{label}</AppText>}
      <AppView style={styles.content}>{children}</AppView>
      <Image resizeMode="contain" source={AppImages[picture]} style={pictureStyles[picture]} />
    </AppView>
  )
}

const pictureStyles: Record<Props['picture'], ImageStyle> = {
  DROP_DOWN: { height: 7.7, width: 12 },
  SEARCH_V2: { height: sizes.icon, width: sizes.icon },
}

/**
 * The label is positioned absolutely, so it takes no room from the content. Raised by 10, it lies
 * over the top border, and its white background is what hides the line behind the text.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  frame: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: COLORS.primaryColorDark75,
    borderRadius: radii.control,
    borderWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.field,
    paddingHorizontal: spacing.md,
  },
  label: {
    backgroundColor: colors.white,
    color: COLORS.labelTextColor,
    left: 10,
    paddingHorizontal: 5,
    position: 'absolute',
    top: -10,
  },
})
