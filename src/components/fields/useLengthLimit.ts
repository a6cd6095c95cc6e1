import { useState } from 'react'
import { insertedText, shortenInsertion } from '#/utils/insertedText'

const isEmail = (text: string) => /^\S+@\S+$/.test(text)

/**
 * Limits a text's length after invalid characters are removed. The native `maxLength` would count them, too.
 */
export function useLengthLimit(text: string, maxLength = Number.POSITIVE_INFINITY) {
  const [hasSelection, setHasSelection] = useState(false)
  // The text that the field kept after a paste that was too long. The error is shown until this text changes.
  const [limitedText, setLimitedText] = useState<string>()

  return {
    /**
     * `maxLength` for the native field. Only set while the field is full, to block further typing. Not set
     * for an e-mail address, because an error is shown instead.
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
