import type { FocusEvent } from 'react-native'

/** Moves the cursor to the end of the text. By default, browsers place it at the start. */
export function moveCaretToEnd(event: FocusEvent) {
  const field = event.target as unknown as HTMLTextAreaElement
  field.setSelectionRange(field.value.length, field.value.length)
}
