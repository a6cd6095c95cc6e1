/*
 * Shows a value in the look of a field, though nothing can be typed: the whole frame lies inside
 * one touchable, whose press goes to the caller. No state is kept here, so a newly chosen value
 * appears only when the caller passes it back in.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { COLORS, radii, sizes, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { FieldFrame } from './FieldFrame'

type Props = {
  label?: string
  value?: string
  icon?: ReactNode
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A field that is filled elsewhere: a touch opens the place where its value is chosen. */
export function CompAddressAnim({ label, value, icon, disabled, onPress, style }: Props) {
  // The name that is read aloud joins label and value, and the filter drops a missing one, so a
  // label without a value leaves no trailing space. An empty value counts like a missing one: the
  // frame is neither filled nor risen.
  return (
    <AppTouchableOpacity
      accessibilityLabel={[label, value].filter(Boolean).join(' ')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.touch, style]}
    >
      <FieldFrame
        disabled={disabled}
        filled={!!value}
        right={icon}
        risen={!!value}
        style={styles.field}
        title={label}
      >
        <AppText numberOfLines={1} size="title" style={[styles.value, disabled && styles.disabled]}>
          {value}
        </AppText>
      </FieldFrame>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  disabled: { color: COLORS.labelTextColor },
  field: { height: sizes.field },
  touch: { borderRadius: radii.control, height: sizes.field },
  value: { alignSelf: 'center', flex: 1, marginLeft: spacing.normal, marginRight: spacing.sm },
})
