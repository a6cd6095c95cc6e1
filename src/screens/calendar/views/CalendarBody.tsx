import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { borders, colors } from '#/theme/tokens'
import type { ListedCalendarEvent } from '../calendarTypes'
import { useOpenEvent } from '../useOpenEvent'
import { DayEvents } from './DayEvents'
import { dayKey, filterRenderData } from './dayPieces'

type Props = {
  events: ListedCalendarEvent[]
  dateRange: Date[]
  /** Maximum number of events listed per day. A menu contains the other events. */
  limitItem?: number
}

/** The day cells of a week view, each with the events of that day. */
export function CalendarBody({ events, dateRange, limitItem }: Props) {
  const openEvent = useOpenEvent()
  const groups = filterRenderData(events, dateRange)
  return dateRange.map(dayKey).map(day => (
    <AppView key={day} role="cell" style={styles.day}>
      <DayEvents
        events={groups[day] ?? []}
        limit={limitItem}
        onPress={event => openEvent(event, { opensReplyForm: true })}
        showsNames
        sign="+ "
      />
    </AppView>
  ))
}

const styles = StyleSheet.create({
  day: { borderColor: colors.borderGrey, borderLeftWidth: borders.thin, flex: 1 },
})
