import { useState } from 'react'
import { insertedText, shortenInsertion } from '#/utils/insertedText'

/**
 * Limits a text's length after invalid characters are removed. The native `maxLength` would count them, too.
 */
export function useLengthLimit(text: string, maxLength = Number.POSITIVE_INFINITY) {
  const [hasSelection, setHasSelection] = useState(false)
  // The field's text after a paste that was too long and had to be shortened. An error is shown until the user
  // changes this text.
  const [shortenedText, setShortenedText] = useState<string>()

  return {
    /** `maxLength` for the native field. Only set while the field is full, to block further typing. */
    maxLength: text.length < maxLength || hasSelection ? undefined : maxLength,
    setHasSelection,
    isExceeded: shortenedText === text.trim(),
    apply(changed: string, isComposing: boolean) {
      const longest = Math.max(maxLength, text.length)
      const newText = changed.length > longest ? changed.trim() : changed
      // Don't shorten a word that an input method is composing. The browser does that when the word is complete.
      if (newText.length <= longest || isComposing) {
        setShortenedText(shortened => (shortened === newText.trim() ? shortened : undefined))
        return newText
      }
      const shortened = shortenInsertion(text, newText, longest)
      const isTyped = insertedText(text, newText).length < 2
      setShortenedText(isTyped ? undefined : shortened.trim())
      return shortened
    },
  }
}
