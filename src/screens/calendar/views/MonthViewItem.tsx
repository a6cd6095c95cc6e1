/*
 * Draws one cell of the month table: the day number with a short event list below it. A day of
 * another month still renders its bordered box, which keeps the seven columns of the row aligned.
 * A pressed event goes from `DayEvents` to the function that `useOpenEvent` returns.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import type { dayjs } from '#/utils/dates'
import { useOpenEvent } from '../useOpenEvent'
import { DayEvents } from './DayEvents'
import type { ShownEvent } from './ItemCalendar'

type Props = {
  date: dayjs.Dayjs
  /**
   * `MonthView` passes these earliest first, and an empty array for a day without events.
   */
  events: ShownEvent[]
  /** If true, the day belongs to another month and its cell stays empty. */
  isOtherMonth: boolean
  isToday: boolean
}

export function MonthViewItem({ date, events, isOtherMonth, isToday }: Props) {
  // Runs before the check for another month, because hooks must be called on every render in the
  // same order.
  const openEvent = useOpenEvent()
  return (
    <AppView role="cell" style={styles.cell}>
      {!isOtherMonth && (
        <>
          <AppText boldOrLight="bold" size="note" style={[styles.day, isToday && styles.today]}>
            {date.format('DD')}
          </AppText>
          <DayEvents events={events} limit={1} onPress={event => openEvent(event)} />
        </>
      )}
    </AppView>
  )
}

/**
 * `flex: 1` gives the seven cells of a row equal widths. `today` overrides the grey background of
 * `day` because it comes later in the style array.
 */
const styles = StyleSheet.create({
  cell: {
    borderBottomWidth: borders.hairline,
    borderColor: colors.lightGrey,
    borderRightWidth: borders.hairline,
    flex: 1,
    height: 150,
  },
  day: {
    alignSelf: 'flex-start',
    backgroundColor: colors.borderGrey,
    borderRadius: radii.badge,
    margin: spacing.xs,
    paddingHorizontal: spacing.xs,
  },
  today: { backgroundColor: COLORS.blueNotDone, color: COLORS.blueCustom },
})
