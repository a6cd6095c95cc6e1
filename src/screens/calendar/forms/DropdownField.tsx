/*
 * Dropdown whose selected value belongs to the parent, while the open state of the menu is kept
 * here, so a form only has to deal with `value` and `onChange`.
 */
import { useState } from 'react'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'

type Props<Value extends string> = {
  /** Name that screen readers announce. It isn't displayed. */
  title: string
  items: readonly { label: string; value: Value }[]
  value: Value
  onChange: (value: Value) => void
  error?: boolean
  disabled?: boolean
}

export function DropdownField<Value extends string>({ title, value, onChange, ...rest }: Props<Value>) {
  const [open, setOpen] = useState(false)
  return (
    <AppDropdownPicker
      {...rest}
      accessibilityLabel={title}
      open={open}
      setOpen={setOpen}
      setValue={onChange}
      value={value}
    />
  )
}
