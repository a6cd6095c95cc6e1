import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import type { DateBound } from '#/store/createListFilterSlice'
import { spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { DayField } from './DayField'

type Props = {
  /** Label of the date range for screen readers. */
  name: string
  start: DateBound
  end: DateBound
  onStart: (day: DateBound) => void
  onEnd: (day: DateBound) => void
}

/**
 * Two date fields for a range. If a date is invalid, or the end would be before the start, an error is shown
 * and the changed date is cleared.
 */
export function DateRangeField({ name, start, end, onStart, onEnd }: Props) {
  const { showDialog } = useDialog()
  const isReversed = (from: DateBound, to: DateBound) => from && to && dayjs(from).isAfter(to, 'day')

  const changeStart = (day: DateBound) => {
    if (isReversed(day, end)) showDialog(errorDialog('Ngày bắt đầu không được lớn hơn ngày kết thúc'))
    onStart(isReversed(day, end) ? '' : day)
  }
  const changeEnd = (day: DateBound) => {
    if (isReversed(start, day)) showDialog(errorDialog('Ngày kết thúc không được nhỏ hơn ngày bắt đầu'))
    onEnd(isReversed(start, day) ? '' : day)
  }
  return (
    <AppView style={styles.range}>
      <DayField
        name={name}
        onChange={changeStart}
        onInvalid={() => showDialog(errorDialog('Ngày bắt đầu không hợp lệ'))}
        placeholder="Ngày bắt đầu"
        value={start}
      />
      <AppText>-</AppText>
      <DayField
        name={name}
        onChange={changeEnd}
        onInvalid={() => showDialog(errorDialog('Ngày kết thúc không hợp lệ'))}
        placeholder="Ngày kết thúc"
        value={end}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  range: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
