import { useState } from 'react'
import { insertedText, shortenInsertion } from '#/utils/insertedText'

const isEmail = (text: string) => /^\S+@\S+$/.test(text)

/**
 * Limits the length of a field's text after the field has removed invalid characters from it. The native limit
 * would cut a pasted text before that.
 */
export function useLengthLimit(text: string, maxLength = Number.POSITIVE_INFINITY) {
  const [hasSelection, setHasSelection] = useState(false)
  // The text that the field kept after a paste that was too long. The error is shown until this text changes.
  const [limitedText, setLimitedText] = useState<string>()

  return {
    /**
     * The native limit. Only set while the field is full, so that typing another character has no effect. Never
     * set for an e-mail address, because an error is shown instead.
     */
    maxLength: text.length < maxLength || hasSelection || isEmail(text) ? undefined : maxLength,
    setHasSelection,
    isExceeded: limitedText === text.trim(),
    apply(changed: string, isComposing: boolean) {
      const longest = Math.max(maxLength, text.length)
      const newText = changed.length > longest ? changed.trim() : changed
      // Changing the text would disturb an input method that is composing a word. The browser shortens the
      // text when the word is complete.
      if (newText.length <= longest || (isComposing && !isEmail(newText))) {
        setLimitedText(undefined)
        return newText
      }
      // A shortened e-mail address could be somebody else's, so keep the previous text instead.
      const limited = isEmail(newText) ? text : shortenInsertion(text, newText, longest)
      const isTyped = !isEmail(newText) && insertedText(text, newText).length < 2
      setLimitedText(isTyped ? undefined : limited.trim())
      return limited
    },
  }
}
