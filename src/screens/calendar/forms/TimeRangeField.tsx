import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { spacing } from '#/theme/tokens'
import { DateTimeField } from './DateTimeField'

type Props = {
  start: string
  end: string
  onChange: (change: { start: string } | { end: string }) => void
  /** Marks what is missing. */
  showsFaults?: boolean
  disabled?: boolean
  hasNoIcon?: boolean
}

/** From when to when. What has begun can't be moved further back, and nothing new can be put into the past. */
export function TimeRangeField({ start, end, onChange, showsFaults, ...look }: Props) {
  const startDate = start ? new Date(start) : undefined
  const endDate = end ? new Date(end) : undefined
  return (
    <AppView style={styles.row}>
      <DateTimeField
        {...look}
        error={showsFaults && !start}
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
        {...look}
        error={showsFaults && !end}
        limits={now => ({ minimumDate: startDate && startDate > now ? startDate : now })}
        onChange={picked => onChange({ end: picked })}
        opensAt={start}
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
