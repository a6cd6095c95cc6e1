/*
 * Combines a dated header with the hourly grid for a single day. The selected date belongs to the
 * caller: the title and the grid only report a new one through onChangeDate, and the view redraws
 * when the prop changes. The locale import registers Vietnamese for the weekday name without
 * making it the global locale.
 */
import 'dayjs/locale/vi'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useToday } from '#/utils/useToday'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { PeriodTitle } from './PeriodTitle'
import { TimeGrid } from './TimeGrid'

/** A day's events in an hourly grid. Swiping shows the next or the previous day. */
export function DayView({ date, onChangeDate, ...frame }: PeriodViewProps) {
  const day = dayjs(date)
  // Compares calendar days and ignores the time, so 00:05 and 23:50 of one day both count as
  // today.
  const isToday = day.isSame(useToday(), 'day')
  // `locale` returns a copy, so `day` itself keeps its locale. The grid reports a number of days,
  // such as 1 or -1, and `add` carries it across the end of a month.
  return (
    <PeriodFrame
      {...frame}
      header={
        <PeriodTitle date={date} onChangeDate={onChangeDate} style={[styles.day, isToday && styles.today]}>
          {[day.locale('vi').format('ddd'), day.format('DD-MM-YYYY')].map(text => (
            <AppText key={text} boldOrLight="bold" style={isToday && styles.todayText}>
              {text}
            </AppText>
          ))}
        </PeriodTitle>
      }
      isTable={false}
    >
      <TimeGrid date={date} onChangeDay={days => onChangeDate(day.add(days, 'day').toDate())} />
    </PeriodFrame>
  )
}

/**
 * `left` must follow the spread, because absoluteFill sets it to 0. The last two digits of the
 * background colour are its opacity, about 25%.
 */
const styles = StyleSheet.create({
  // Centres the header's date above the column of events.
  day: { ...StyleSheet.absoluteFill, alignItems: 'center', left: 100 },
  today: { backgroundColor: '#EFF2FE40' },
  todayText: { color: colors.darkRed },
})
