import { useState } from 'react'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { removeExceptNumbers } from '#/utils/text'
import type { TextField } from './questions/questionTypes'

type Props = Pick<AppTextInputProps, 'disabled' | 'style'> & {
  field: TextField
  value?: string
  errorText?: string
  /** Called with the field's trimmed text. */
  onEndEditing: (text: string) => void
}

/**
 * Text field for an answer. When editing ends, it passes the typed text to `onEndEditing`. The caller must
 * store the text in `value`, or the field shows the old text again.
 */
export function AnswerText({ field, value = '', errorText, onEndEditing, ...rest }: Props) {
  const [typed, setTyped] = useState<string>()
  const { placeholder, maxLength, lines = 1, isNumber } = field
  const text = typed ?? value
  const figure = useFigureInput({
    text,
    maxLength,
    isWhole: true,
    format: removeExceptNumbers,
    onChange: newText => setTyped(removeExceptNumbers(newText)),
  })
  const error = figure.errorText ?? errorText

  // When the error disappears, leave its line empty, so that the fields below don't move.
  const [keepsErrorLine, setKeepsErrorLine] = useState(false)
  if (error && !keepsErrorLine) setKeepsErrorLine(true)

  return (
    <AppTextInput
      {...rest}
      errorText={error ?? (keepsErrorLine ? '' : undefined)}
      keyboardType={isNumber ? 'numeric' : undefined}
      maxLength={isNumber ? undefined : maxLength}
      multiline={lines > 1}
      numberOfLines={lines}
      onChangeText={isNumber ? figure.onChangeText : setTyped}
      onEndEditing={() => {
        setTyped(undefined)
        onEndEditing(text.trim())
      }}
      placeholder={placeholder}
      readPaste={isNumber ? figure.readPaste : undefined}
      value={text}
    />
  )
}
