/*
 * Wraps `TextInputAnimation` with defaults for capitals, filtering and a clear button that reports
 * an empty text.
 */
import type { ComponentProps } from 'react'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { removeExceptTextNumStrikeForwardslashSpace } from '#/utils/text'

type Props = Omit<ComponentProps<typeof TextInputAnimation>, 'onChangeText'> & {
  onChangeText: (text: string) => void
}

/** Text field. By default, it removes special characters such as "&". */
export function TextField(props: Props) {
  // `props` is spread last, so a caller's own `filter` or `onClear` replaces the default.
  return (
    <TextInputAnimation
      autoCapitalize="characters"
      filter={removeExceptTextNumStrikeForwardslashSpace}
      isHaveClear
      onClear={() => props.onChangeText('')}
      {...props}
    />
  )
}
