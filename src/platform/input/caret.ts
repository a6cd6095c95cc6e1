import type { FocusEvent, TextInputChangeEvent } from 'react-native'

/** Not needed on Android, which places the cursor at the end of the text. */
export const moveCaretToEnd: (event: FocusEvent) => void = () => {}

/** Not needed on Android, which keeps the cursor in its place. */
export const keepCaretInPlace: (event: TextInputChangeEvent) => void = () => {}

/** Keyboard type with an "@" key. */
export const emailKeyboard = 'email-address'

/** Does nothing on Android, where text fields don't report that an input method has completed a word. */
export function useCompositionEnd(_field: object, _onEnd: () => void) {}
