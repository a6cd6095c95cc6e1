import type { ComponentProps } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { pressedByKeys } from '#/platform/pressKeys'
import { isSecondTap } from '#/platform/secondTap'

type Props = Omit<ComponentProps<typeof Pressable>, 'style'> & {
  style?: StyleProp<ViewStyle>
  /** For what is meant to be pressed again and again, such as an arrow to the next page. */
  repeats?: boolean
}

/**
 * A box to touch; it says by itself that it is a button. A double tap counts once: its second half would hit whatever
 * has taken the place of what was meant.
 */
export function AppTouchableOpacity({ style, disabled, onPress, repeats, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...pressedByKeys}
      {...rest}
      disabled={disabled}
      onPress={onPress && (event => (repeats || !isSecondTap(event)) && onPress(event))}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
    />
  )
}
