import { useState } from 'react'
import { AppDropdownPicker } from '#/components/AppDropdownPicker'

type Props = {
  /** What the field is called. */
  title: string
  items: readonly { label: string; value: string }[]
  value: string
  onChange: (value: string) => void
  error?: boolean
  disabled?: boolean
}

export function DropdownField({ title, value, onChange, ...rest }: Props) {
  const [open, setOpen] = useState(false)
  const chosen = rest.items.find(item => item.value === value)
  return (
    <AppDropdownPicker
      {...rest}
      accessibilityLabel={[title, chosen?.label].filter(Boolean).join(' ')}
      open={open}
      setOpen={setOpen}
      setValue={onChange}
      value={value}
    />
  )
}
