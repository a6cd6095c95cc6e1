import type { ComponentProps } from 'react'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { removeExceptTextNumStrikeForwardslashSpace } from '#/utils/text'

type Props = Omit<ComponentProps<typeof TextInputAnimation>, 'onChangeText'> & {
  onChangeText: (text: string) => void
  /** What it keeps of the typed text. */
  filter?: (text: string) => string
}

/** A text as the bank's core system takes it: letters, digits, dashes and slashes. */
export function TextField(props: Props) {
  const { onChangeText, filter = removeExceptTextNumStrikeForwardslashSpace, ...field } = props
  return (
    <TextInputAnimation
      autoCapitalize="characters"
      isHaveClear
      onChangeText={text => onChangeText(filter(text))}
      onClear={() => onChangeText('')}
      {...field}
    />
  )
}
