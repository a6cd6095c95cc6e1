import 'dayjs/locale/vi'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppDateTimePicker } from '#/components/AppDateTimePicker'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { colors, radii, sizes } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { TimeGrid } from './TimeGrid'

/** One day by its hours; a swipe leads to the next or the last one. */
export function DayView({ date, onChangeDate, ...frame }: PeriodViewProps) {
  const [isPicking, setIsPicking] = useState(false)
  const day = dayjs(date)
  const isToday = day.isSame(dayjs(), 'day')
  return (
    <PeriodFrame
      {...frame}
      header={
        <AppTouchableOpacity onPress={() => setIsPicking(true)} style={[styles.day, isToday && styles.today]}>
          {[day.locale('vi').format('ddd'), day.format('DD-MM-YYYY')].map(text => (
            <AppText key={text} boldOrLight="bold" style={isToday && styles.todayText}>
              {text}
            </AppText>
          ))}
        </AppTouchableOpacity>
      }
    >
      <TimeGrid date={date} onTurn={days => onChangeDate(day.add(days, 'day').toDate())} />
      <AppDateTimePicker
        date={date}
        isVisible={isPicking}
        onCancel={() => setIsPicking(false)}
        onConfirm={picked => {
          setIsPicking(false)
          onChangeDate(picked)
        }}
      />
    </PeriodFrame>
  )
}

const styles = StyleSheet.create({
  day: {
    alignItems: 'center',
    borderRadius: radii.control,
    flex: 1,
    justifyContent: 'center',
    minHeight: sizes.touch,
  },
  today: { backgroundColor: '#EFF2FE40' },
  todayText: { color: colors.darkRed },
})
