/*
 * React Native itself calls `onEndEditing`, so the handlers pass through unchanged.
 */
import type { TextInputProps } from 'react-native'

type Handlers = Pick<TextInputProps, 'onBlur' | 'onEndEditing'>

export const withEndOfEditing = (handlers: Handlers): Handlers => handlers
