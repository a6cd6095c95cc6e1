import { type ComponentProps, useState } from 'react'
import { AppDateTimePicker } from '#/components/dates/AppDateTimePicker'
import { TimeField } from './PeriodField'

type Props = Omit<ComponentProps<typeof TimeField>, 'onPress'> & {
  /** Where the calendar opens. */
  date: Date
  latest: Date
  onConfirm: (date: Date) => void
}

/** A time that is chosen by picking a day. */
export function DateField({ date, latest, onConfirm, ...field }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <TimeField {...field} onPress={() => setIsOpen(true)} />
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
