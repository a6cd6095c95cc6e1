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
  /** Formats a pasted figure. By default, commas separate the thousands, as in "12,500.5". */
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

  /** Returns the text to show for a pasted figure, or undefined if it is invalid or too long. */
  const readPasted = (pasted: string, isAppNotation: boolean) => {
    const figure = parseNumberToString(readFigure(pasted, unit, isAppNotation), isWhole ? 0 : MAX_DIGITS)
    const digits = removeExceptNumbers(figure)
    const isTooLong = figure.length > maxLength || digits.length > MAX_DIGITS
    const isValid = digits && !isTooLong && (allowsNegative || !figure.startsWith('-'))
    setTextWithError(isValid ? undefined : text)
    return isValid ? (format?.(figure) ?? figure) : undefined
  }

  const readPaste: PasteReader = (newText, paste) => {
    // Ignore blanks, such as an empty cell of a spreadsheet.
    if (!paste.text.trim()) return
    // In "27.171", the dot can mark thousands or decimals. In a text from a number field, it marks decimals.
    const hasDecimals = /^-?\d+\.\d+$/.test(paste.text)
    // The same is true if the user pastes back a part of the field's text that they have cut.
    const isOfApp = paste.isFromNumberField && !isWhole && (hasDecimals || shownTexts.current.has(newText))
    // If only digits are pasted, a dot that is already in the field marks decimals.
    const isAppNotation = isOfApp || /^\d+$/.test(paste.text)
    pastedText.current = readPasted(newText, isAppNotation)
    return pastedText.current
  }

  return {
    errorText: textWithError === text ? 'Số vừa dán không hợp lệ' : undefined,
    readPaste,
    onChangeText(newText: string) {
      const isRead = newText === pastedText.current
      pastedText.current = undefined
      // Android doesn't report pastes, so guess from the change whether the text was pasted. In browsers, this
      // is only needed for text that is dragged into the field.
      const isPasted = isRead || !isTyped(newText, text, lastTyped.current)
      if (!isPasted && newText.length > Math.max(maxLength, text.length)) return
      lastTyped.current = isPasted ? '' : newText
      // If the user has only inserted digits or undone a change, a dot in the text marks decimals.
      const isAppNotation = /^\d+$/.test(insertedText(text, newText)) || shownTexts.current.has(newText)
      const accepted = isPasted && !isRead ? readPasted(newText, isAppNotation) : newText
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
