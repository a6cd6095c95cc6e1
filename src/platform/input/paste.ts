import type { RefObject } from 'react'

/** Returns the text that the field should have after a paste, or undefined to reject the paste. */
export type PasteReader = (
  /** The field's whole text, including the pasted text. */
  newText: string,
  /** `isFromNumberField` is true if the user has copied the text from a number field of the app. */
  paste: { text: string; isFromNumberField: boolean },
) => string | undefined

/** Does nothing on Android, which doesn't report pastes. Fields correct the text after it has changed. */
export function usePasteReader(_field: RefObject<unknown>, _read: PasteReader) {}
