import type { TextInputEndEditingEvent, TextInputProps } from 'react-native'

type Handlers = Pick<TextInputProps, 'onBlur' | 'onEndEditing'>

/** The browser knows no end of editing; it comes with the loss of focus, whose event carries the text. */
export const withEndOfEditing = ({ onBlur, onEndEditing }: Handlers): Handlers => ({
  onBlur: event => {
    onBlur?.(event)
    onEndEditing?.(event as unknown as TextInputEndEditingEvent)
  },
})
