import { useState } from 'react'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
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

  // When the error disappears, leave its line empty, so that the fields below don't move.
  const [keepsErrorLine, setKeepsErrorLine] = useState(false)
  if (errorText && !keepsErrorLine) setKeepsErrorLine(true)

  return (
    <AppTextInput
      {...rest}
      errorText={errorText ?? (keepsErrorLine ? '' : undefined)}
      keyboardType={isNumber ? 'numeric' : undefined}
      maxLength={maxLength}
      multiline={lines > 1}
      numberOfLines={lines}
      onChangeText={newText => setTyped(isNumber ? newText.replace(/\D/g, '') : newText)}
      onEndEditing={() => {
        setTyped(undefined)
        onEndEditing(text.trim())
      }}
      placeholder={placeholder}
      value={text}
    />
  )
}
