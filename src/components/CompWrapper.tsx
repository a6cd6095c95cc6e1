/*
 * Draws a white sheet around its children, with an optional header above them. Whether there is a
 * title decides the layout: with one, the header brings the space at the top; without one, the
 * sheet pads itself.
 */
import type { ReactNode } from 'react'
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppView } from './AppView'

type Props = ViewProps & {
  /**
   * Missing or empty, it takes the whole header away, and rightHeaderComp with it.
   */
  title?: string
  /** Stands at the right of the title. */
  rightHeaderComp?: ReactNode
  /** Style of the title's text. */
  textTitle?: StyleProp<TextStyle>
  stylesHeader?: StyleProp<ViewStyle>
  /**
   * A width given in style wins over this one, because style is merged last.
   */
  widthComp?: DimensionValue
}

/** A white sheet, with its title over a thin rule. */
export function CompWrapper(props: Props) {
  // style is taken out of the rest so that it is merged with the sheet's own look instead of
  // replacing it.
  const { title, rightHeaderComp, textTitle, stylesHeader, widthComp, style, children, ...rest } = props
  return (
    <AppView {...rest} style={[styles.sheet, !title && styles.untitled, { width: widthComp }, style]}>
      {!!title && (
        <AppView style={[styles.header, stylesHeader]}>
          <AppText
            accessibilityRole="header"
            boldOrLight="bold"
            size="heading"
            style={[styles.title, textTitle]}
          >
            {title}
          </AppText>
          {rightHeaderComp}
        </AppView>
      )}
      {children}
    </AppView>
  )
}

/**
 * The header's negative side margin cancels the sheet's padding, so the rule runs from edge to
 * edge; its own padding of the same size brings the title back in line with the content. Change
 * these three together.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    marginBottom: spacing.normal,
    marginHorizontal: -spacing.normal,
    minHeight: 56,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  sheet: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
  title: { flex: 1 },
  untitled: { paddingTop: spacing.normal },
})
