import type { ComponentProps } from 'react'
import { Pressable } from 'react-native'

/** With `accessible` false it is a mere ground to touch, which the keyboard passes over. */
export function AppTouchableWithoutFeedback(props: ComponentProps<typeof Pressable>) {
  return <Pressable tabIndex={props.accessible === false ? -1 : 0} {...props} />
}
