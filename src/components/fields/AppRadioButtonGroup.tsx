import { createContext } from 'react'
import type { ViewProps } from 'react-native'
import { AppView } from '#/components/basics/AppView'

type Group = { value?: string | number; onValueChange?: (value: string) => void }

export const RadioGroupContext = createContext<Group>({})

/** Provides the selected value to the radio buttons inside. */
export function AppRadioButtonGroup({ value, onValueChange, ...rest }: Group & ViewProps) {
  return (
    <RadioGroupContext value={{ value, onValueChange }}>
      <AppView role="radiogroup" {...rest} />
    </RadioGroupContext>
  )
}
