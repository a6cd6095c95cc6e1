import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react'
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { keyPressProps } from '#/platform/input/keyPressProps'
import { isSecondTap } from '#/platform/input/secondTap'
import { holdPress, releasePress } from '#/utils/editing'

type Props = Omit<ComponentProps<typeof Pressable>, 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>
  onPress?: () => unknown
  /**
   * If true, both taps of a double tap call `onPress`. For buttons that are pressed repeatedly, such as "next
   * page".
   */
  allowsDoubleTap?: boolean
  /**
   * If true, pressing this button doesn't close the soft keyboard. Use it for buttons inside a text field.
   */
  keepsFocus?: boolean
}

/**
 * `Pressable` that closes the soft keyboard before `onPress`. Ignores the second tap of a double tap, which
 * could hit a button that has just appeared.
 */
export function AppTouchableOpacity({
  style,
  disabled,
  onPress,
  allowsDoubleTap,
  keepsFocus,
  ...rest
}: Props) {
  const [heldPresses, setHeldPresses] = useState(0)
  const pressLate = useEffectEvent(() => {
    if (releasePress() && !disabled) onPress?.()
  })
  useEffect(() => {
    if (heldPresses > 0) pressLate()
  }, [heldPresses])

  const press = (event: GestureResponderEvent) => {
    if (!allowsDoubleTap && isSecondTap(event)) return
    if (!keepsFocus && holdPress()) setHeldPresses(heldPresses + 1)
    else onPress?.()
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...keyPressProps}
      {...rest}
      disabled={disabled}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
    />
  )
}
