import { useRef, useState } from 'react'
import type { PasteReader } from '#/platform/input/paste'
import { insertedText } from '#/utils/insertedText'
import { MAX_DIGITS, parseNumberToString } from '#/utils/numbers'
import { type FigureUnit, readFigure } from '#/utils/readFigure'
import { removeExceptNumbers } from '#/utils/text'

type Options = {
  /** Text that the field shows. */
  text: string
  /**
   * Maximum length of the shown text. Don't set `maxLength` on the field itself, because the browser would cut
   * off a pasted figure.
   */
  maxLength?: number
  /** If true, pasted figures are rounded to whole numbers. */
  isWhole?: boolean
  allowsNegative?: boolean
  unit?: FigureUnit
  /** Converts a pasted figure, such as "12,500.5", to the field's text. If omitted, the figure is unchanged. */
  format?: (figure: string) => string
  /** Receives typed text unchanged, and pasted figures as the field shows them. */
  onChange: (typed: string, isPasted: boolean) => void
}

/**
 * Reads figures that the user pastes into a number field. If a figure can't be read, the field keeps its text
 * and shows an error until the next change. Typed text is passed on unchanged.
 */
export function useFigureInput(options: Options) {
  const { text, maxLength = Number.POSITIVE_INFINITY, isWhole, allowsNegative, unit } = options
  const { format, onChange } = options
  // The text that the field kept when the user pasted an invalid figure. A change hides the error.
  const [textWithError, setTextWithError] = useState<string>()
  const shownTexts = useRef(new Set<string>())
  const lastTyped = useRef('')
  // The text that `readPaste` has returned, until the browser has inserted it.
  const pastedText = useRef<string>(undefined)

  /** Returns the field's text for a pasted figure. If it is invalid or too long, shows an error instead. */
  const toFieldText = (pasted: string, isAppNotation: boolean) => {
    const figure = parseNumberToString(readFigure(pasted, unit, isAppNotation), isWhole ? 0 : MAX_DIGITS)
    const digits = removeExceptNumbers(figure)
    const isTooLong = figure.length > maxLength || digits.length > MAX_DIGITS
    const isValid = digits && !isTooLong && (allowsNegative || !figure.startsWith('-'))
    setTextWithError(isValid ? undefined : text)
    return isValid ? (format?.(figure) ?? figure) : undefined
  }

  const readPaste: PasteReader = (newText, paste) => {
    // Whole numbers have no decimals, so "1.200" is 1200. If only digits or blanks are pasted, every "." or ","
    // was already in the field and keeps its meaning.
    const isAppNotation = (paste.isFromNumberField && !isWhole) || /^\d*$/.test(paste.text.trim())
    pastedText.current = toFieldText(newText, isAppNotation)
    return pastedText.current
  }

  return {
    errorText: textWithError === text ? 'Số vừa dán không hợp lệ' : undefined,
    readPaste,
    onChangeText(newText: string) {
      const isConverted = newText === pastedText.current
      pastedText.current = undefined
      // Guess whether the text was pasted, because Android doesn't report that. In browsers, this is only needed
      // for text that is dragged into the field.
      const isPasted = isConverted || !isTyped(newText, text, lastTyped.current)
      if (!isPasted && newText.length > Math.max(maxLength, text.length)) return
      lastTyped.current = isPasted ? '' : newText
      // "." and "," keep their meaning if the user inserts only digits or undoes a change.
      const isAppNotation = /^\d+$/.test(insertedText(text, newText)) || shownTexts.current.has(newText)
      const accepted = isPasted && !isConverted ? toFieldText(newText, isAppNotation) : newText
      if (accepted === undefined) return
      setTextWithError(undefined)
      shownTexts.current.add(text)
      onChange(accepted, isPasted)
    },
  }
}

/** Whether a change inserted or deleted a single character, or deleted a selection. */
function isTyped(typed: string, shown: string, lastTyped: string) {
  const inserted = insertedText(shown, typed)
  // Pasting "166,5" over "166.5" looks like typing, because only the separator changes.
  if (/^[.,]{2}$/.test(insertedText(typed, shown) + inserted)) return false
  // When the user types fast, Android may report a key before the field shows the previous one formatted. So
  // also compare with the previously reported text. A separator changed in the middle of it means a paste.
  const lateChange = insertedText(lastTyped, typed) + insertedText(typed, lastTyped)
  const isAtEnd = typed.startsWith(lastTyped) || lastTyped.startsWith(typed)
  return inserted.length < 2 || (isAtEnd ? lateChange.length === 1 : /^\d$/.test(lateChange))
}
