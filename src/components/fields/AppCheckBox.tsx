import { ChoiceControl, type ChoiceProps } from './ChoiceControl'

export function AppCheckBox({ status, ...rest }: ChoiceProps & { status: 'checked' | 'unchecked' }) {
  return <ChoiceControl {...rest} checked={status === 'checked'} kind="checkbox" />
}
