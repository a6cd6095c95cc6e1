import { use } from 'react'
import { RadioGroupContext } from './AppRadioButtonGroup'
import { ChoiceControl, type ChoiceProps } from './ChoiceControl'

/** Radio button of the surrounding `AppRadioButtonGroup`. */
export function AppRadioButton({ value, ...rest }: ChoiceProps & { value: string | number }) {
  const group = use(RadioGroupContext)
  return (
    <ChoiceControl
      onPress={() => group.onValueChange?.(String(value))}
      {...rest}
      checked={String(value) === String(group.value)}
      kind="radio"
    />
  )
}
