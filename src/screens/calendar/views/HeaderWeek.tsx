/*
 * Shows the first and last day of the selected week between two arrows, next to a button for the
 * current week. It holds no state: every control hands a new date to onChangeDate, and the shown
 * week is derived again from the `date` prop.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { dayKey, getDatesInWeek } from './dayPieces'
import { PeriodArrow } from './PeriodArrow'
import type { PeriodViewProps } from './PeriodFrame'
import { PeriodTitle } from './PeriodTitle'

/** Shows the selected week, with buttons to change it. */
export function HeaderWeek({ date, onChangeDate }: Pick<PeriodViewProps, 'date' | 'onChangeDate'>) {
  // Seven consecutive days are expected here, because the title reads the first and the last by
  // index 0 and 6.
  const week = getDatesInWeek(date)
  // Counts from the first day of the week, not from the selected date, so the arrows land on the
  // first day of the target week. If the week starts on the 12th and the 15th is selected, the
  // next week gives the 19th, not the 22nd.
  const moveByWeeks = (weeks: number) => onChangeDate(dayjs(week[0]).add(weeks, 'week').toDate())
  return (
    <AppView style={styles.header}>
      <AppButton mode="outlined" onPress={() => onChangeDate(new Date())}>
        Tuần hiện tại
      </AppButton>
      <PeriodArrow icon="chevron-left" label="Tuần trước" onPress={() => moveByWeeks(-1)} />
      <PeriodTitle date={date} onChangeDate={onChangeDate} style={styles.week}>
        <AppText boldOrLight="bold">{`${dayKey(week[0])} - ${dayKey(week[6])}`}</AppText>
      </PeriodTitle>
      <PeriodArrow icon="chevron-right" label="Tuần sau" onPress={() => moveByWeeks(1)} />
    </AppView>
  )
}

/**
 * `flexGrow` lets these controls take the free width when they share a header with others, as in
 * ManagerWeekView.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', flexGrow: 1, gap: spacing.xs },
  week: { paddingHorizontal: spacing.sm },
})
