/*
 * Places two date fields side by side and ties their limits together, so that the pickers are
 * given a range that fits the other date. The parent keeps both dates.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { spacing } from '#/theme/tokens'
import { DateTimeField } from './DateTimeField'

type Props = {
  start: string
  end: string
  /**
   * Each call carries one of the two dates, so the parent has to keep the other one.
   */
  onChange: (change: { start: string } | { end: string }) => void
  /** If true, empty fields are marked as errors. */
  showsErrors?: boolean
  disabled?: boolean
  hasNoIcon?: boolean
}

/** Fields for start and end. A start in the past can't be moved to an even earlier time. */
export function TimeRangeField({ start, end, onChange, showsErrors, ...rest }: Props) {
  // An empty string becomes undefined, because `new Date('')` would give an invalid date.
  const startDate = start ? new Date(start) : undefined
  const endDate = end ? new Date(end) : undefined
  // At 10:00, a start of 08:00 can be moved back to 08:00 at the earliest, and a start of 14:00
  // back to 10:00. The end begins at 14:00 in the second case and at 10:00 in the first.
  return (
    <AppView style={styles.row}>
      <DateTimeField
        {...rest}
        error={showsErrors && !start}
        limits={now => ({
          minimumDate: startDate && startDate < now ? startDate : now,
          maximumDate: endDate,
        })}
        onChange={picked => onChange({ start: picked })}
        style={styles.date}
        title="Ngày bắt đầu"
        value={start}
      />
      <AppText>-</AppText>
      <DateTimeField
        {...rest}
        error={showsErrors && !end}
        limits={now => ({ minimumDate: startDate && startDate > now ? startDate : now })}
        onChange={picked => onChange({ end: picked })}
        initialDate={start}
        style={styles.date}
        title="Ngày kết thúc"
        value={end}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  date: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
