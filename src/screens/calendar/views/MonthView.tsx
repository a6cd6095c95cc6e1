/*
 * Draws one month as a table of week rows under a header with two arrows. Events come from the
 * store, are grouped once per render into a map keyed by `dayKey`, and each cell looks up its own
 * day in that map. The shown month is derived from the `date` prop alone, so the arrows only call
 * `onChangeDate` and the grid changes when the parent passes the new date back.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { dateCells } from '#/components/dates/dateCells'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { scrollBarSpace } from '#/platform/views/styles'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors } from '#/theme/tokens'
import { dayjs, WEEKDAYS } from '#/utils/dates'
import { useToday } from '#/utils/useToday'
import type { ListedCalendarEvent } from '../calendarTypes'
import { dayKey } from './dayPieces'
import { MonthViewItem } from './MonthViewItem'
import { PeriodArrow } from './PeriodArrow'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { pullToRefresh } from './pullToRefresh'

/**
 * Because the events are sorted before they are grouped, the ones left out above this limit are
 * the latest of the day.
 */
const MAX_EVENTS_PER_DAY = 100

/** Month view. Each day lists the events that start on it. */
export function MonthView({ date, onChangeDate, ...frame }: PeriodViewProps) {
  const events = useAppSelector(state => state.calendarState.calendarData)
  const today = useToday()
  const month = dayjs(date)
  const byDay = groupByStart(events)
  const cells = dateCells('day', month)
  // Splits the flat list of days into rows of seven: cells 0 to 6, 7 to 13, and so on up to 35 to
  // 41. A slice past the end of the list is empty, and the filter below drops it along with rows
  // that have no day in this month.
  const weeks = [0, 7, 14, 21, 28, 35].map(first => cells.slice(first, first + 7))
  // Counts from the first of the month, so 31/03 leads to 01/04 and not to a date clamped to the
  // length of the next month.
  const moveByMonths = (months: number) => onChangeDate(month.startOf('month').add(months, 'month').toDate())
  return (
    <PeriodFrame
      {...frame}
      header={
        <AppView style={styles.month}>
          <PeriodArrow {...arrow} icon="menu-left" label="Tháng trước" onPress={() => moveByMonths(-1)} />
          <AppText boldOrLight="bold" size="heading">
            {month.format('MM/YYYY')}
          </AppText>
          <PeriodArrow {...arrow} icon="menu-right" label="Tháng sau" onPress={() => moveByMonths(1)} />
        </AppView>
      }
    >
      <AppView style={scrollBarSpace().header}>
        <AppView role="row" style={styles.week}>
          {WEEKDAYS.map(day => (
            <AppText key={day} boldOrLight="bold" role="columnheader" size="note" style={styles.weekday}>
              {day}
            </AppText>
          ))}
        </AppView>
      </AppView>
      <AppScrollView refreshControl={pullToRefresh} style={scrollBarSpace().rows}>
        {weeks
          .filter(week => week.some(day => day.isSame(month, 'month')))
          .map(week => (
            <AppView key={week[0]?.valueOf()} role="row" style={styles.week}>
              {week.map(day => (
                <MonthViewItem
                  key={day.valueOf()}
                  date={day}
                  events={byDay.get(dayKey(day)) ?? []}
                  isOtherMonth={!day.isSame(month, 'month')}
                  isToday={day.isSame(today, 'day')}
                />
              ))}
            </AppView>
          ))}
      </AppScrollView>
    </PeriodFrame>
  )
}

/** Groups the calendar events by the day they start on, earliest first. */
function groupByStart(events: ListedCalendarEvent[]) {
  // `Map` lookups use the "DD/MM/YYYY" text, since two date objects for the same day would not be
  // equal as keys.
  const days = new Map<string, ListedCalendarEvent[]>()
  // Sorts a copy, because `sort` works in place and the array belongs to the store.
  for (const event of [...events].sort((a, b) => dayjs(a.start).diff(b.start))) {
    const day = days.get(dayKey(event.start)) ?? []
    if (day.length < MAX_EVENTS_PER_DAY) day.push(event)
    days.set(dayKey(event.start), day)
  }
  return days
}

// The arrow fills only a small part of its icon. The rest is empty, so the icon needs a large size.
const arrow = { color: COLORS.redCustom, size: 32 }

/**
 * `absoluteFill` takes the month out of the layout, so it stays centred however wide the buttons
 * beside it are. With `box-none`, presses outside the arrows and the text pass through to what
 * lies beneath. A week row grows to at most 1015 points.
 */
const styles = StyleSheet.create({
  // Centres the month and its two arrows in the header row.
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
