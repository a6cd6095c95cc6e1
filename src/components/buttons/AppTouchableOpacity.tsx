import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react'
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { pressedByKeys } from '#/platform/input/keyPressProps'
import { isSecondTap } from '#/platform/input/secondTap'
import { holdPress, releasePress } from '#/utils/editing'

type Props = Omit<ComponentProps<typeof Pressable>, 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>
  onPress?: () => unknown
  /** For what is meant to be pressed again and again, such as an arrow to the next page. */
  repeats?: boolean
  /** For what helps with the typing, such as the cross that empties a field. */
  keepsEditing?: boolean
}

/**
 * A box to touch; it says by itself that it is a button. A double tap counts once: its second half would hit whatever
 * has taken the place of what was meant. A text that is being typed is handed over before `onPress` is called.
 */
export function AppTouchableOpacity({ style, disabled, onPress, repeats, keepsEditing, ...rest }: Props) {
  const [heldPresses, setHeldPresses] = useState(0)
  const pressLate = useEffectEvent(() => {
    if (releasePress() && !disabled) onPress?.()
  })
  useEffect(() => {
    if (heldPresses > 0) pressLate()
  }, [heldPresses])

  const press = (event: GestureResponderEvent) => {
    if (!repeats && isSecondTap(event)) return
    if (!keepsEditing && holdPress()) setHeldPresses(heldPresses + 1)
    else onPress?.()
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...pressedByKeys}
      {...rest}
      disabled={disabled}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: 0.6 }]}
    />
  )
}
