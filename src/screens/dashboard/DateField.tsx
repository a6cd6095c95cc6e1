import { useState } from 'react'
import { AppDateTimePicker } from '#/components/AppDateTimePicker'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { CompAddressAnim } from '#/components/CompAddressAnim'
import { LabelledField } from './LabelledField'

type Props = {
  label: string
  text: string
  /** Where the calendar opens. */
  date?: Date
  latest?: Date
  /** Without it the field only shows its text. */
  onConfirm?: (date: Date) => void
  width: number
}

/** A day, or a month of which any day may be picked. */
export function DateField({ label, text, date, latest, onConfirm, width }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <LabelledField label={label} style={{ width }}>
      <CompAddressAnim
        disabled={!onConfirm}
        icon={<AppMaterialIcon name="calendar-month-outline" />}
        onPress={() => setIsOpen(true)}
        value={text}
      />
      <AppDateTimePicker
        date={date}
        isVisible={isOpen}
        maximumDate={latest}
        onCancel={() => setIsOpen(false)}
        onConfirm={picked => {
          setIsOpen(false)
          onConfirm?.(picked)
        }}
      />
    </LabelledField>
  )
}
