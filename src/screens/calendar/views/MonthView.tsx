import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { dateCells } from '#/components/dates/dateCells'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors } from '#/theme/tokens'
import { dayjs, WEEKDAYS } from '#/utils/dates'
import type { ListedCalendarEvent } from '../calendarTypes'
import { dayKey } from './dayPieces'
import { MonthViewItem } from './MonthViewItem'
import { PeriodArrow } from './PeriodArrow'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { pullToRefresh } from './pullToRefresh'

const MOST_OF_A_DAY = 100

/** A month of days, each with the events that start on it. */
export function MonthView({ date, onChangeDate, ...frame }: PeriodViewProps) {
  const events = useAppSelector(state => state.calendarState.calendarData)
  const month = dayjs(date)
  const byDay = groupByStart(events)
  const cells = dateCells('day', month)
  const weeks = [0, 7, 14, 21, 28, 35].map(first => cells.slice(first, first + 7))
  const turn = (months: number) => onChangeDate(month.startOf('month').add(months, 'month').toDate())
  return (
    <PeriodFrame
      {...frame}
      header={
        <AppView style={styles.month}>
          <PeriodArrow {...arrow} icon="menu-left" label="Tháng trước" onPress={() => turn(-1)} />
          <AppText boldOrLight="bold" size="heading">
            {month.format('MM/YYYY')}
          </AppText>
          <PeriodArrow {...arrow} icon="menu-right" label="Tháng sau" onPress={() => turn(1)} />
        </AppView>
      }
    >
      <AppView role="row" style={styles.week}>
        {WEEKDAYS.map(day => (
          <AppText key={day} boldOrLight="bold" role="columnheader" size="note" style={styles.weekday}>
            {day}
          </AppText>
        ))}
      </AppView>
      <AppScrollView refreshControl={pullToRefresh}>
        {weeks
          .filter(week => week.some(day => day.isSame(month, 'month')))
          .map(week => (
            <AppView key={week[0]?.valueOf()} role="row" style={styles.week}>
              {week.map(day => (
                <MonthViewItem
                  key={day.valueOf()}
                  date={day}
                  events={byDay.get(dayKey(day)) ?? []}
                  isAside={!day.isSame(month, 'month')}
                />
              ))}
            </AppView>
          ))}
      </AppScrollView>
    </PeriodFrame>
  )
}

/** The earliest first. */
function groupByStart(events: ListedCalendarEvent[]) {
  const days = new Map<string, ListedCalendarEvent[]>()
  for (const event of [...events].sort((a, b) => dayjs(a.start).diff(b.start))) {
    const day = days.get(dayKey(event.start)) ?? []
    if (day.length < MOST_OF_A_DAY) day.push(event)
    days.set(dayKey(event.start), day)
  }
  return days
}

// The sign fills about half of its box.
const arrow = { color: COLORS.redCustom, size: 32 }

const styles = StyleSheet.create({
  // Over the middle of the grid, whatever stands before it.
  month: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  week: { alignSelf: 'center', flexDirection: 'row', maxWidth: 7 * 145, width: '100%' },
  weekday: {
    borderBottomColor: colors.greyBorder,
    borderBottomWidth: borders.thin,
    color: COLORS.labelTextColor,
    flex: 1,
    lineHeight: 32,
    textAlign: 'center',
  },
})
