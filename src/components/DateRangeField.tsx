/*
 * Edits two day bounds that the caller owns. Each bound has its own field, where a day is typed or
 * picked; either way it goes up to the range, which compares it with the other bound before it
 * hands on the day or an empty one. Only unfinished text and the open picker are kept here.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { DateBound } from '#/store/createListFilterSlice'
import { sizes, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { maskDay, readDay } from '#/utils/typedDay'
import { AppButton } from './AppButton'
import { AppDateTimePicker } from './AppDateTimePicker'
import { useDialog } from './AppDialogProvider'
import { AppText } from './AppText'
import { AppTextInput } from './AppTextInput'
import { AppView } from './AppView'
import { errorDialog } from './errorDialog'

type Props = {
  /** What the range is of, for those who do not see the label above it. */
  name: string
  start: DateBound
  end: DateBound
  onStart: (day: DateBound) => void
  onEnd: (day: DateBound) => void
}

/** A range of days, typed or picked. An end that would turn the range around is refused, and left open. */
export function DateRangeField({ name, start, end, onStart, onEnd }: Props) {
  const { showDialog } = useDialog()
  // Whole days are compared, so a range that starts and ends on the same day passes. If either
  // bound is empty the result is falsy, which allows a range open at one side.
  const isTurned = (from: DateBound, to: DateBound) => from && to && dayjs(from).isAfter(to, 'day')

  // A refused day does not bring the former one back: the start becomes empty, while the end stays
  // as it is.
  const changeStart = (day: DateBound) => {
    if (isTurned(day, end)) showDialog(errorDialog('Ngày bắt đầu không được lớn hơn ngày kết thúc'))
    onStart(isTurned(day, end) ? '' : day)
  }
  const changeEnd = (day: DateBound) => {
    if (isTurned(start, day)) showDialog(errorDialog('Ngày kết thúc không được nhỏ hơn ngày bắt đầu'))
    onEnd(isTurned(start, day) ? '' : day)
  }
  return (
    <AppView style={styles.range}>
      <DayField name={name} onChange={changeStart} placeholder="Ngày bắt đầu" value={start} />
      <AppText>-</AppText>
      <DayField name={name} onChange={changeEnd} placeholder="Ngày kết thúc" value={end} />
    </AppView>
  )
}

type DayProps = { name: string; placeholder: string; value: DateBound; onChange: (day: DateBound) => void }

function DayField({ name, placeholder, value, onChange }: DayProps) {
  // Undefined means that nobody is typing and the field shows the caller's value. Any string, even
  // an empty one, is text in progress and hides that value.
  const [typed, setTyped] = useState<string>()
  const [isOpen, setIsOpen] = useState(false)

  // Submitting and leaving the field both end here. Once the cleared text has been rendered, a
  // second call finds undefined and stops, so the same entry is not reported twice.
  const endTyping = () => {
    if (typed === undefined) return
    setTyped(undefined)
    // Text that readDay gives no day for empties the bound instead of keeping the earlier day.
    onChange(readDay(typed) ?? '')
  }
  return (
    <AppView style={styles.day}>
      <AppTextInput
        accessibilityLabel={`${name}: ${placeholder}`}
        keyboardType="numeric"
        onChangeText={text => setTyped(maskDay(text))}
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
        style={styles.field}
        value={typed ?? (value && dayjs(value).format('DD/MM/YYYY'))}
      />
      <AppDateTimePicker
        date={value || undefined}
        isVisible={isOpen}
        onCancel={() => setIsOpen(false)}
        onConfirm={date => {
          setIsOpen(false)
          // The time of day is dropped: 14:30 on 5 May becomes the start of 5 May.
          onChange(dayjs(date).startOf('day').toDate())
        }}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  day: { flex: 1 },
  field: { height: sizes.searchField },
  range: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
