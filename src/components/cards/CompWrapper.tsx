/*
 * Puts its children on a white padded card, below a title bar if there is a title. Remaining view
 * props go to the outer view, while the header props are passed on to CardTitle.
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
import { AppView } from '#/components/basics/AppView'
import { colors, radii, spacing } from '#/theme/tokens'
import { CardTitle } from './CardTitle'

type Props = ViewProps & {
  /**
   * An empty string counts as no title. The asterisk, the right-hand element and the header styles
   * then aren't shown either.
   */
  title?: string
  /** Adds a red asterisk after the title. */
  isRequired?: boolean
  /** Element at the right end of the title bar. */
  rightHeaderComp?: ReactNode
  textTitle?: StyleProp<TextStyle>
  stylesHeader?: StyleProp<ViewStyle>
  /**
   * Applied before `style`, so a width given there wins.
   */
  widthComp?: DimensionValue
}

/** White card with padding and an optional title. */
export function CompWrapper(props: Props) {
  const { title, isRequired, rightHeaderComp, textTitle, stylesHeader, widthComp, style, children, ...rest } =
    props
  return (
    <AppView {...rest} style={[styles.card, !title && styles.untitled, { width: widthComp }, style]}>
      {!!title && (
        <CardTitle
          badge={rightHeaderComp}
          isRequired={isRequired}
          style={[styles.title, stylesHeader]}
          textStyle={textTitle}
          title={title}
        />
      )}
      {children}
    </AppView>
  )
}

/**
 * The negative side margins of the title cancel the padding of the card, so the line below the
 * title reaches both edges. Only a card without a title needs padding at the top.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
  title: { marginBottom: spacing.normal, marginHorizontal: -spacing.normal },
  untitled: { paddingTop: spacing.normal },
})
