import type { Dayjs } from 'dayjs'
import type { ComponentProps } from 'react'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { parseHolderDate } from '../roleHolder'

type Text = string | null | undefined

type TextProps = Omit<ComponentProps<typeof TextInputAnimation>, 'value'> & { value: Text }

export function HolderText({ value, ...field }: TextProps) {
  return <TextInputAnimation autoCapitalize="characters" value={value ?? ''} {...field} />
}

type ChoiceProps = {
  title: string
  options: readonly { key: string; text: string }[]
  chosen: Text
  onChange: (key: string) => void
  /** If true, selecting the current option again also calls `onChange`. */
  notifiesOnReselect?: boolean
}

export function HolderChoice({ title, options, chosen, onChange, notifiesOnReselect }: ChoiceProps) {
  return (
    <CompPopupAnim
      isHaveSearch={false}
      listOption={options}
      onPress={({ key }) => onChange(key)}
      notifiesOnReselect={notifiesOnReselect}
      selectedIndex={options.some(({ key }) => key === chosen) && chosen ? chosen : ''}
      styleProps={{ marginRight: 0 }}
      title={title}
    />
  )
}

type DayProps = {
  title: string
  value: Text
  /** The date at which the picker opens if the field is empty. */
  start?: Dayjs
  min?: Dayjs
  max?: Dayjs
  onChange: (day: string) => void
}

export function HolderDay({ title, value, start, min, max, onChange }: DayProps) {
  const day = parseHolderDate(value)
  return (
    <DatePickerAnimation
      date={(day ?? start)?.toDate()}
      datePicked={day?.toDate()}
      handleDatePicked={date => onChange(dayjs(date).format(AppConstants.INTER_DATE))}
      maxDate={max?.toDate()}
      minDate={min?.toDate()}
      textTitle={title}
    />
  )
}
