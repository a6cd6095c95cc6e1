import type { FocusEvent } from 'react-native'

/** The browser would begin before the text. */
export function caretToEnd(event: FocusEvent) {
  const field = event.target as unknown as HTMLTextAreaElement
  field.setSelectionRange(field.value.length, field.value.length)
}
