/*
 * Lays out a week as a row of day titles above a scrolling body. One `dates` array feeds both
 * `WeekDays` and `CalendarBody`, which keeps the titles and the columns on the same days. The
 * titles sit outside the scroll view and so stay visible while the body scrolls.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { scrollBarSpace } from '#/platform/views/styles'
import { useAppSelector } from '#/store/hooks'
import { CalendarBody } from './CalendarBody'
import { getDatesInWeek } from './dayPieces'
import { HeaderWeek } from './HeaderWeek'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { pullToRefresh } from './pullToRefresh'
import { WeekDays } from './WeekDays'

/** Week view of the user's own events. */
export function PersonalWeekView({ date, onChangeDate, ...frame }: PeriodViewProps) {
  const events = useAppSelector(state => state.calendarState.calendarData)
  // Any day of the week gives the same seven days: Wednesday 23/12/2026 goes back two days to
  // Monday 21/12 and ends on Sunday 27/12.
  const dates = getDatesInWeek(date)
  return (
    <PeriodFrame {...frame} header={<HeaderWeek date={date} onChangeDate={onChangeDate} />}>
      <WeekDays dates={dates} />
      <AppScrollView
        contentContainerStyle={styles.page}
        refreshControl={pullToRefresh}
        style={scrollBarSpace().rows}
      >
        <AppView role="row" style={styles.days}>
          <CalendarBody dateRange={dates} events={events} />
        </AppView>
      </AppScrollView>
    </PeriodFrame>
  )
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexGrow: 1 },
  page: { flexGrow: 1 },
})
