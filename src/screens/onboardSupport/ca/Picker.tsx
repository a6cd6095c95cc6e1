import { useState } from 'react'
import { LabelledField } from '#/components/fields/LabelledField'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'
import { TextField } from './TextField'

export type Option = { key: string; value: string }

type Props = {
  label: string
  errorText?: string
  listItem: Option[]
  selectedKey: string
  placeholder: string
  disabled: boolean
  setValue: (key: string) => void
}

/** Dropdown for selecting one option. If disabled, it is shown as a read-only text field. */
export function Picker({ label, errorText, listItem, selectedKey, placeholder, disabled, setValue }: Props) {
  const [open, setOpen] = useState(false)
  const text = listItem.find(({ key }) => key === selectedKey)?.value
  if (disabled) return <TextField disabled errorText={errorText} label={label} value={text} />
  return (
    <LabelledField errorText={errorText} label={label}>
      <AppDropdownPicker
        accessibilityLabel={`${label}:`}
        error={!!errorText}
        items={listItem}
        open={open}
        placeholder={placeholder}
        notifiesOnReselect
        schema={{ label: 'value', value: 'key' }}
        setOpen={setOpen}
        setValue={setValue}
        value={selectedKey}
      />
    </LabelledField>
  )
}
