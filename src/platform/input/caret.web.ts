import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { FocusEvent, TextInputChangeEvent } from 'react-native'

/** Moves the cursor to the end of the text. By default, browsers place it at the start. */
export function moveCaretToEnd(event: FocusEvent) {
  const field = event.target as unknown as HTMLTextAreaElement
  field.setSelectionRange(field.value.length, field.value.length)
}

/**
 * Keeps the cursor in its place if the app changes the typed text, for example to remove a character. By
 * default, browsers move it to the end.
 */
export function keepCaretInPlace(event: TextInputChangeEvent) {
  const field = event.target as unknown as HTMLInputElement
  const { value } = field
  const distanceFromEnd = value.length - Number(field.selectionEnd)
  // Microtasks run after React has set the new text.
  queueMicrotask(() => {
    if (field.value === value) return
    const caret = Math.max(field.value.length - distanceFromEnd, 0)
    field.setSelectionRange(caret, caret)
  })
}

/** Calls `onEnd` when an input method has completed a word. */
export function useCompositionEnd(field: RefObject<object | null>, onEnd: () => void) {
  const end = useEffectEvent((event: Event) => {
    onEnd()
    keepCaretInPlace(event as unknown as TextInputChangeEvent)
  })
  useEffect(() => {
    const element = field.current
    if (!(element instanceof HTMLElement)) return
    element.addEventListener('compositionend', end)
    return () => element.removeEventListener('compositionend', end)
  }, [field])
}

/** E-mail fields are normal text fields, because browsers don't report the cursor of a real e-mail field. */
export const emailKeyboard = undefined
