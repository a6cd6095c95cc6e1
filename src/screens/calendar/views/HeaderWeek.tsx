import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppDateTimePicker } from '#/components/AppDateTimePicker'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { radii, sizes, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { dayKey, getDatesInWeek } from './dayPieces'
import { PeriodArrow } from './PeriodArrow'
import type { PeriodViewProps } from './PeriodFrame'

/** The shown week, and the ways to another one. */
export function HeaderWeek({ date, onChangeDate }: Pick<PeriodViewProps, 'date' | 'onChangeDate'>) {
  const [isPicking, setIsPicking] = useState(false)
  const week = getDatesInWeek(date)
  const turn = (weeks: number) => onChangeDate(dayjs(week[0]).add(weeks, 'week').toDate())
  return (
    <AppView style={styles.header}>
      <AppButton mode="outlined" onPress={() => onChangeDate(new Date())}>
        Tuần hiện tại
      </AppButton>
      <PeriodArrow icon="chevron-left" label="Tuần trước" onPress={() => turn(-1)} />
      <AppTouchableOpacity onPress={() => setIsPicking(true)} style={styles.week}>
        <AppText boldOrLight="bold">{`${dayKey(week[0])} - ${dayKey(week[6])}`}</AppText>
      </AppTouchableOpacity>
      <PeriodArrow icon="chevron-right" label="Tuần sau" onPress={() => turn(1)} />
      <AppDateTimePicker
        date={date}
        isVisible={isPicking}
        onCancel={() => setIsPicking(false)}
        onConfirm={picked => {
          setIsPicking(false)
          onChangeDate(picked)
        }}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  week: {
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
  },
})
