/*
 * Lays out a week as a table with one row per RM and one cell per day. The dates are computed once
 * from the selected date and shared by the column headings and every row, so an event appears
 * under its own day. The header changes the week or the chosen RMs through callbacks, and the list
 * asks for further rows through `more`. Each row leaves the grouping by day to CalendarBody.
 */
import { StyleSheet } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { joinFields } from '#/components/fields/schema'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { scrollBarSpace } from '#/platform/views/styles'
import { borders, colors, spacing } from '#/theme/tokens'
import { publish } from '#/utils/pubSub'
import type { ManagedRmEntry, ManagerCalendarRow } from '../calendarTypes'
import { CalendarBody } from './CalendarBody'
import { getDatesInWeek } from './dayPieces'
import { HeaderWeek } from './HeaderWeek'
import { PeriodFrame, type PeriodViewProps } from './PeriodFrame'
import { RmMultiPicker } from './RmMultiPicker'
import { WeekDays } from './WeekDays'

type Props = PeriodViewProps & {
  rows: ManagerCalendarRow[]
  rms: ManagedRmEntry[]
  handleSearch: (rms: ManagedRmEntry[]) => void
  more: MoreRows
}

/** Week view for managers, with a row for each RM. */
export function ManagerWeekView({ date, onChangeDate, option, loading, ...grid }: Props) {
  const dates = getDatesInWeek(date)
  // Refreshing publishes REFRESH_CALENDAR rather than RELOAD_CALENDAR, so the chosen RMs stay
  // selected. The first four rows decide how many are drawn at first: with 15, 20, 16 and 30
  // events it is 4, but a single row with 14 makes it 10. Keys are positions, so after a reload a
  // row component is reused for whichever RM now stands there.
  return (
    <PeriodFrame
      header={
        <>
          <HeaderWeek date={date} onChangeDate={onChangeDate} />
          <RmMultiPicker chosen={grid.rms} handleSearch={grid.handleSearch} />
        </>
      }
      loading={loading}
      option={option}
    >
      <WeekDays before={['Tên RM']} dates={dates} />
      <AppFlatList
        data={grid.rows}
        // Four rows with many calendar events fill the screen. More rows would delay the first paint.
        initialNumToRender={grid.rows.slice(0, 4).every(isBusy) ? 4 : 10}
        keyExtractor={(_, index) => String(index)}
        more={grid.more}
        onRefresh={() => publish('REFRESH_CALENDAR')}
        renderItem={({ item }) => (
          <AppView role="row" style={styles.row}>
            <AppView role="cell" style={styles.rm}>
              <AppText style={styles.rmName}>{joinFields(item, ['rmName', 'rmCode'])}</AppText>
            </AppView>
            <CalendarBody dateRange={dates} events={item.listEvent} limitItem={3} />
          </AppView>
        )}
        style={scrollBarSpace().rows}
        windowSize={5}
      />
    </PeriodFrame>
  )
}

/**
 * Busy starts at 15 events, which is more than two per day over the week.
 */
const isBusy = ({ listEvent }: ManagerCalendarRow) => listEvent.length > 14

/**
 * The RM cell and the day cells all have a flex of 1, which divides the row evenly among them.
 * `minHeight` keeps the row of an RM without events visible.
 */
const styles = StyleSheet.create({
  rm: { flex: 1 },
  rmName: { margin: spacing.sm },
  row: {
    borderBottomColor: colors.greyBorder,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    minHeight: 60,
  },
})
