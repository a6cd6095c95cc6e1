import type { ComponentProps } from 'react'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { removeExceptTextNumStrikeForwardslashSpace } from '#/utils/text'

type Props = Omit<ComponentProps<typeof TextInputAnimation>, 'onChangeText'> & {
  onChangeText: (text: string) => void
  /** Converts the typed text before it is passed to `onChangeText`. */
  filter?: (text: string) => string
}

/** Text field. By default, it removes special characters such as "&". */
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
