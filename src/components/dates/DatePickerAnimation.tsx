/*
 * Connects a pressable field to the date picker and holds only whether the picker is open. The
 * chosen date belongs to the caller: it goes out through `handleDatePicked` and is displayed once
 * it returns as `datePicked`.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { dayjs } from '#/utils/dates'
import { AppDateTimePicker } from './AppDateTimePicker'

type Props = {
  textTitle?: string
  datePicked?: Date | string | number | null
  handleDatePicked?: (date: Date) => void
  /** Date selected when the picker opens. Defaults to `datePicked`, or today. */
  date?: Date
  minDate?: Date
  maxDate?: Date
  /**
   * Passed to the picker only. With "datetime" the default `format` still displays just the day,
   * so pass one that includes the time.
   */
  mode?: 'date' | 'datetime'
  /** Format of the displayed date. */
  format?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Date field with a floating label. Tapping it opens the date picker. */
export function DatePickerAnimation(props: Props) {
  const { textTitle, datePicked, handleDatePicked, date, minDate, maxDate, mode, disabled, style } = props
  const { format = 'DD/MM/YYYY' } = props
  const [isOpen, setIsOpen] = useState(false)
  // The check is needed because dayjs(undefined) is the current time, which would fill an empty
  // field with today.
  const picked = datePicked ? dayjs(datePicked) : undefined
  // An unreadable date leaves the field empty instead of showing "Invalid Date", and the picker
  // then opens at today.
  const shown = picked?.isValid() ? picked : undefined
  return (
    <>
      <CompAddressAnim
        disabled={disabled}
        icon={<AppMaterialIcon name="calendar-month-outline" />}
        label={textTitle}
        onPress={() => setIsOpen(true)}
        style={style}
        value={shown?.format(format)}
      />
      <AppDateTimePicker
        date={date ?? shown?.toDate()}
        isVisible={isOpen}
        maximumDate={maxDate}
        minimumDate={minDate}
        mode={mode}
        onCancel={() => setIsOpen(false)}
        onConfirm={newDate => {
          setIsOpen(false)
          handleDatePicked?.(newDate)
        }}
      />
    </>
  )
}
