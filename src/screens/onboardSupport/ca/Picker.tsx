import { useState } from 'react'
import { Labelled } from '#/components/fields/LabelledField'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'
import { TextField } from './TextField'

export type Option = { key: string; value: string }

type Props = {
  label: string
  fault?: string
  listItem: Option[]
  /** Key of the chosen option. */
  chosen: string
  /** Stands in the field while nothing is chosen. */
  prompt: string
  disabled: boolean
  setValue: (key: string) => void
}

/** One choice of a list; locked, it is a text to read. */
export function Picker({ label, fault, listItem, chosen, prompt, disabled, setValue }: Props) {
  const [open, setOpen] = useState(false)
  const text = listItem.find(({ key }) => key === chosen)?.value
  if (disabled) return <TextField disabled fault={fault} label={label} value={text} />
  return (
    <Labelled fault={fault} label={label}>
      <AppDropdownPicker
        accessibilityLabel={`${label}: ${text ?? prompt}`}
        error={!!fault}
        items={listItem}
        open={open}
        placeholder={prompt}
        reportsSame
        schema={{ label: 'value', value: 'key' }}
        setOpen={setOpen}
        setValue={setValue}
        value={chosen}
      />
    </Labelled>
  )
}
