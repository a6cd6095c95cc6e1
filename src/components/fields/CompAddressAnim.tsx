import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { FieldFrame } from './FieldFrame'

type Props = {
  label?: string
  /** Defaults to `label`. */
  accessibilityLabel?: string
  value?: string
  icon?: ReactNode
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

/** Field that can't be typed in. Tapping it opens a screen or dialog where the value is selected. */
export function CompAddressAnim(props: Props) {
  const { label, accessibilityLabel = label, value, icon, disabled, onPress, style, styleText } = props
  const [focused, setFocused] = useState(false)
  return (
    <AppTouchableOpacity
      accessibilityLabel={[accessibilityLabel, value].filter(Boolean).join(' ')}
      disabled={disabled}
      onBlur={() => setFocused(false)}
      onFocus={() => setFocused(true)}
      onPress={onPress}
      style={[styles.touch, style, withoutRing]}
    >
      <FieldFrame
        disabled={disabled}
        filled={!!value}
        focused={focused}
        right={icon}
        isLabelRaised={!!value}
        style={styles.field}
        title={label}
      >
        <AppText
          numberOfLines={1}
          size="title"
          style={[styles.value, disabled && styles.disabled, styleText]}
        >
          {value}
        </AppText>
      </FieldFrame>
    </AppTouchableOpacity>
  )
}

// Removes the focus ring, which would cross the floating label. In the browser, only an inline style
// overrides the ring defined in `index.html`.
const withoutRing = { outlineWidth: 0 }

const styles = StyleSheet.create({
  disabled: { color: COLORS.labelTextColor },
  field: { height: sizes.field },
  touch: { height: sizes.field },
  value: { alignSelf: 'center', flex: 1, marginLeft: spacing.normal, marginRight: spacing.sm },
})
