import type { FocusEvent, TextInputChangeEvent } from 'react-native'

/** Not needed on Android, which places the cursor at the end of the text. */
export const moveCaretToEnd: (event: FocusEvent) => void = () => {}

/** Not needed on Android, which keeps the cursor in its place. */
export const keepCaretInPlace: (event: TextInputChangeEvent) => void = () => {}

/** Keyboard type with an "@" key. */
export const emailKeyboard = 'email-address'

/** Does nothing, because Android's text fields don't report the end of a composition. */
export function useCompositionEnd(_field: object, _onEnd: () => void) {}
