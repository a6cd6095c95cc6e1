/*
 * Draws one pressable row and derives its look and its accessibility state from `role` and
 * `chosen`. It holds no state: the caller passes `chosen` and changes it in response to `onPress`.
 * With `children`, the default icon, text and check mark are left out, but the frame, the styles
 * and the accessibility state stay.
 */
import type { ReactNode } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { COLORS, sizes, spacing } from '#/theme/tokens'

export type OptionRowProps = {
  /** Use "checkbox" for multiple selection, "option" for single selection, and "menuitem" for actions. */
  role: 'checkbox' | 'option' | 'menuitem'
  /**
   * Not shown if `children` is given. The same goes for `icon` and `bold`.
   */
  text?: string
  icon?: ImageSourcePropType
  chosen?: boolean
  bold?: boolean
  disabled?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /** Replaces the default content of the row. */
  children?: ReactNode
}

/** Row of a menu or picker. */
export function OptionRow({
  role,
  text,
  icon,
  chosen = false,
  bold,
  style,
  children,
  ...button
}: OptionRowProps) {
  // A checkbox reports `aria-checked` and an option `aria-selected`. A menu item reports neither,
  // though `chosen` still highlights it. The checkbox icon already shows the state, so the check
  // mark at the end is left to the other roles.
  const isCheckBox = role === 'checkbox'
  // `button` carries `disabled` and `onPress`. In the style array later entries win, so a caller's
  // `style` can override the highlight and the dimming, but not what `innerFocusRing` sets.
  return (
    <AppTouchableOpacity
      {...button}
      aria-checked={isCheckBox ? chosen : undefined}
      aria-selected={role === 'option' ? chosen : undefined}
      role={role}
      style={[styles.row, chosen && styles.chosen, button.disabled && styles.disabled, style, innerFocusRing]}
    >
      {children ?? (
        <>
          {isCheckBox && (
            <AppMaterialIcon name={chosen ? 'checkbox-marked' : 'checkbox-blank-outline'} size={25} />
          )}
          {icon && <AppImage resizeMode="contain" source={icon} style={styles.icon} />}
          <AppText boldOrLight={chosen || bold ? 'bold' : undefined} style={styles.text}>
            {text}
          </AppText>
          {chosen && !isCheckBox && <AppMaterialIcon name="check" size={sizes.icon} />}
        </>
      )}
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: COLORS.primaryBlueOpacity75 },
  disabled: { opacity: 0.5 },
  icon: { height: sizes.iconLarge, width: sizes.iconLarge },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  text: { flexGrow: 1, flexShrink: 1 },
})
