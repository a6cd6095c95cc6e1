import { useState } from 'react'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import type { TextField } from './questions/questionTypes'

type Props = Pick<AppTextInputProps, 'disabled' | 'style'> & {
  field: TextField
  value?: string
  /** What is said about the text. */
  fault?: string
  /** Gets the text without outer blanks. */
  onEnd: (text: string) => void
}

/** A text that is answered when its editing ends; what has been answered is what shows then. */
export function AnswerText({ field, value = '', fault, onEnd, ...rest }: Props) {
  const [typed, setTyped] = useState<string>()
  const { placeholder, maxLength, lines = 1, isNumber } = field
  const text = typed ?? value

  // A message that goes keeps its line: the touch that ends the editing must still meet what it was aimed at.
  const [hasLine, setHasLine] = useState(false)
  if (fault && !hasLine) setHasLine(true)

  return (
    <AppTextInput
      {...rest}
      errorText={fault ?? (hasLine ? '' : undefined)}
      keyboardType={isNumber ? 'numeric' : undefined}
      maxLength={maxLength}
      multiline={lines > 1}
      numberOfLines={lines}
      onChangeText={newText => setTyped(isNumber ? newText.replace(/\D/g, '') : newText)}
      onEndEditing={() => {
        setTyped(undefined)
        onEnd(text.trim())
      }}
      placeholder={placeholder}
      value={text}
    />
  )
}
