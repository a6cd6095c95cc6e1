import type { ComponentProps } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { pressedBySpaceKey } from '#/platform/spaceKey'

type Props = Omit<ComponentProps<typeof Pressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** A box to touch; it says by itself that it is a button. */
export function AppTouchableOpacity({ style, disabled, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...pressedBySpaceKey}
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
    />
  )
}
