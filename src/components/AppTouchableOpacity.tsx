import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

type Props = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }

/** A box to touch; it says by itself that it is a button. */
export function AppTouchableOpacity({ style, disabled, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
    />
  )
}
