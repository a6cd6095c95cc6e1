import type { Dayjs } from 'dayjs'
import type { ComponentProps } from 'react'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { dayOf } from '../roleHolder'

type Text = string | null | undefined

type TextProps = Omit<ComponentProps<typeof TextInputAnimation>, 'onChangeText' | 'value'> & {
  value: Text
  /** What the field keeps of the typed text. */
  filter: (text: string) => string
  onChangeText: (text: string) => void
}

export function HolderText({ value, filter, onChangeText, ...field }: TextProps) {
  return (
    <TextInputAnimation
      autoCapitalize="characters"
      onChangeText={text => onChangeText(filter(text))}
      value={value ?? ''}
      {...field}
    />
  )
}

type ChoiceProps = {
  title: string
  options: readonly { key: string; text: string }[]
  chosen: Text
  onChange: (key: string) => void
  /** Choosing what is chosen calls `onChange` too. */
  reportsSame?: boolean
}

export function HolderChoice({ title, options, chosen, onChange, reportsSame }: ChoiceProps) {
  return (
    <CompPopupAnim
      isHaveSearch={false}
      listOption={options}
      onPress={({ key }) => onChange(key)}
      reportsSame={reportsSame}
      selectedIndex={options.some(({ key }) => key === chosen) && chosen ? chosen : ''}
      styleProps={{ marginRight: 0 }}
      title={title}
    />
  )
}

type DayProps = {
  title: string
  value: Text
  /** Where an empty field opens. */
  start?: Dayjs
  min?: Dayjs
  max?: Dayjs
  onChange: (day: string) => void
}

export function HolderDay({ title, value, start, min, max, onChange }: DayProps) {
  const day = dayOf(value)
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
