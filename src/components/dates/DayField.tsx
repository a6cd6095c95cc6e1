/*
 * Combines a text field with the date picker, and both report a day through `onChange`. While the
 * user types, the text lives in `typed` and the caller's `value` stays unchanged. Ending the input
 * parses the text, reports the result and returns the display to `value`.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import type { DateBound } from '#/store/createListFilterSlice'
import { sizes } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { formatTypedDay, parseTypedDay } from '#/utils/typedDay'
import { AppDateTimePicker } from './AppDateTimePicker'

type Props = Pick<AppTextInputProps, 'label' | 'onBlur' | 'onFocus' | 'style'> & {
  /** Label of the date for screen readers. */
  name: string
  placeholder: string
  value: DateBound
  maximumDate?: Date
  /**
   * Receives an empty string if the field was cleared or the text was invalid.
   */
  onChange: (day: DateBound) => void
  /** Called if the typed text is not a valid date. The field is cleared afterwards. */
  onInvalid?: () => void
}

/** Search field for a date that can be typed or picked in a calendar. */
export function DayField(props: Props) {
  const { name, placeholder, value, maximumDate, onChange, onInvalid, style, ...input } = props
  // Undefined means that nobody is typing, whereas an empty string means that the user has deleted
  // the text.
  const [typed, setTyped] = useState<string>()
  const [isOpen, setIsOpen] = useState(false)

  // With `??` a deleted text stays empty. With `||` the old date would reappear while the user is
  // still editing.
  const shown = typed ?? (value ? dayjs(value).format('DD/MM/YYYY') : '')
  // Both submitting and leaving the field call this. Once `typed` is reset, a further call stops
  // at the first check, so an error isn't reported twice and an untouched field reports nothing.
  const endTyping = () => {
    if (typed === undefined) return
    setTyped(undefined)
    const day = parseTypedDay(typed)
    // Empty text is a deliberate clearing, not an error. Other text without a valid day calls
    // `onInvalid` first and then clears the value.
    if (typed && !day) onInvalid?.()
    onChange(day ?? '')
  }
  return (
    <AppView style={styles.day}>
      <AppTextInput
        {...input}
        accessibilityLabel={`${name}: ${placeholder}`}
        isSearch
        keyboardType="numeric"
        onChangeText={text => setTyped(formatTypedDay(text, shown))}
        onEndEditing={endTyping}
        onSubmitEditing={endTyping}
        placeholder={placeholder}
        right={
          <AppButton
            accessibilityLabel={`Chọn ${placeholder.toLowerCase()}`}
            icon="calendar-month-outline"
            iconSize={sizes.icon}
            mode="plain"
            onPress={() => setIsOpen(true)}
          />
        }
        style={[styles.field, style]}
        value={shown}
      />
      <AppDateTimePicker
        date={value || undefined}
        isVisible={isOpen}
        maximumDate={maximumDate}
        onCancel={() => setIsOpen(false)}
        onConfirm={date => {
          setIsOpen(false)
          // The picker's date carries a time of day, so 17/06/2026 09:30 is reduced to 00:00 of
          // that day.
          onChange(dayjs(date).startOf('day').toDate())
        }}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  day: { flex: 1 },
  field: { height: sizes.searchField },
})
