import { type ComponentProps, useState } from 'react'
import { AppDateTimePicker } from '#/components/dates/AppDateTimePicker'
import { PeriodField } from './PeriodField'

type Props = Omit<ComponentProps<typeof PeriodField>, 'onPress'> & {
  /** Date that is selected when the calendar opens. */
  date: Date
  latest: Date
  onConfirm: (date: Date) => void
}

/** Field that opens a calendar to pick a date. */
export function DateField({ date, latest, onConfirm, ...field }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <PeriodField {...field} onPress={() => setIsOpen(true)} />
      <AppDateTimePicker
        date={date}
        isVisible={isOpen}
        maximumDate={latest}
        onCancel={() => setIsOpen(false)}
        onConfirm={picked => {
          setIsOpen(false)
          onConfirm(picked)
        }}
      />
    </>
  )
}
