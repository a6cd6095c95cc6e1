import { useState } from 'react'
import { shortenInsertion } from '#/utils/text'

const isEmail = (text: string) => /^\S+@\S+$/.test(text)

/**
 * Limits the length of a field's text after the field has removed invalid characters from it. The native limit
 * would cut a pasted text before that.
 */
export function useLengthLimit(text: string, maxLength = Number.POSITIVE_INFINITY) {
  const [hasSelection, setHasSelection] = useState(false)
  // The text after the last change that was too long.
  const [limitedText, setLimitedText] = useState<string>()

  return {
    /** The native limit. Only set while the field is full, so that typing another character has no effect. */
    maxLength: text.length < maxLength || hasSelection || isEmail(text) ? undefined : maxLength,
    setHasSelection,
    isExceeded: limitedText === text.trim(),
    apply(changed: string) {
      const longest = Math.max(maxLength, text.length)
      const newText = changed.length > longest ? changed.trim() : changed
      if (newText.length <= longest) {
        setLimitedText(undefined)
        return newText
      }
      // A shortened e-mail address could be somebody else's, so keep the previous text instead.
      const limited = isEmail(newText) ? text : shortenInsertion(text, newText, longest)
      setLimitedText(limited.trim())
      return limited
    },
  }
}
