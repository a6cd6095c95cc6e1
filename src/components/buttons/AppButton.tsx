/*
 * Builds a button from an optional icon and an optional label on top of AppTouchableOpacity, which
 * handles the presses. The mode picks the background, border and padding, and together with the
 * caller's colour decides how label and icon are tinted. While loading, the content stays in the
 * layout but turns transparent, and a spinner is laid over it.
 */
import type { ComponentProps, ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { borders, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppTouchableOpacity } from './AppTouchableOpacity'

/**
 * The children are typed anew, because they are placed inside an AppText and so can't be the
 * render function that `Pressable` accepts.
 */
type Props = Omit<ComponentProps<typeof AppTouchableOpacity>, 'children'> & {
  /**
   * Use "contained" (solid blue) for the main action of a view. "quiet" is light blue, "outlined" has a
   * border, and "plain" has neither background nor border.
   */
  mode?: 'contained' | 'quiet' | 'outlined' | 'plain'
  /** A button with an icon but no text needs an `accessibilityLabel`. */
  icon?: MaterialIconName
  /**
   * Replaces the size that is otherwise chosen by whether there is a label.
   */
  iconSize?: number
  /** Places the icon after the label. */
  iconAtEnd?: boolean
  /** Colour of the label and the icon. */
  color?: string
  /**
   * Applied after the colour and the uppercase style, so it can override both.
   */
  labelStyle?: StyleProp<TextStyle>
  uppercase?: boolean
  /** Shows a spinner and ignores presses. The button keeps its size and the keyboard focus. */
  loading?: boolean
  children?: ReactNode
}

export function AppButton(props: Props) {
  const {
    mode = 'contained',
    icon,
    iconSize,
    iconAtEnd,
    color: ownColor,
    labelStyle,
    uppercase,
    loading,
    children,
    style,
    onPress,
    ...button
  } = props
  // The solid mode has the primary colour as its background, so its content is white. The other
  // modes use the primary colour for the content itself.
  const color = ownColor ?? (mode === 'contained' ? colors.white : colors.primary)
  // An icon that stands alone is drawn larger than one beside a label.
  const size = iconSize ?? (children ? sizes.icon : sizes.iconLarge)
  // The handler and the style come after the spread props, so the loading state can't be bypassed
  // by them. Loading removes only the handler and doesn't set `disabled`, which is why the button
  // can keep the focus. A button that is both disabled and loading isn't dimmed, and the caller's
  // style comes last to win over all of these.
  return (
    <AppTouchableOpacity
      aria-busy={loading}
      {...button}
      onPress={loading ? undefined : onPress}
      style={[
        styles.button,
        styles[mode],
        !children && styles.square,
        mode === 'outlined' && { borderColor: color },
        button.disabled && !loading && styles.disabled,
        style,
      ]}
    >
      <AppView style={[styles.content, iconAtEnd && styles.reversed, loading && styles.hidden]}>
        {icon && <AppMaterialIcon color={color} name={icon} size={size} />}
        {children && (
          <AppText
            boldOrLight="bold"
            style={[styles.label, { color }, uppercase && styles.uppercase, labelStyle]}
          >
            {children}
          </AppText>
        )}
      </AppView>
      {loading && (
        <AppView aria-hidden style={[StyleSheet.absoluteFill, styles.busy]}>
          <AppLoadingIndicator color={color} size="small" />
        </AppView>
      )}
    </AppTouchableOpacity>
  )
}

/**
 * The zero padding of `square` only works because it is applied after the mode's style. The
 * minimum height and width then keep an icon button large enough to touch.
 */
const styles = StyleSheet.create({
  busy: { alignItems: 'center', justifyContent: 'center' },
  button: {
    alignItems: 'center',
    borderRadius: radii.control,
    justifyContent: 'center',
    minHeight: sizes.touch,
    minWidth: sizes.touch,
    paddingVertical: spacing.sm,
  },
  contained: { backgroundColor: colors.primary, paddingHorizontal: spacing.lg },
  content: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  disabled: { opacity: 0.5 },
  hidden: { opacity: 0 },
  label: { flexShrink: 1, textAlign: 'center' },
  outlined: {
    backgroundColor: colors.white,
    borderWidth: borders.thin,
    paddingHorizontal: spacing.normal,
  },
  plain: { paddingHorizontal: spacing.sm },
  quiet: { backgroundColor: colors.backgroundButton, paddingHorizontal: spacing.normal },
  reversed: { flexDirection: 'row-reverse' },
  square: { paddingHorizontal: 0 },
  uppercase: { textTransform: 'uppercase' },
})
