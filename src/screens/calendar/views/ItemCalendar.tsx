/*
 * Draws the compact entry that DayEvents uses both in its list and in its menu. The event supplies
 * times, marks, colours and description, while the caller chooses the name. An entry is
 * highlighted while its event is running, which takes both a matching day and a matching time of
 * day. A rejected event gets a thin line across the whole entry.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { radii, spacing } from '#/theme/tokens'
import { dayjs, formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import type { ListedCalendarEvent } from '../calendarTypes'
import { getColorForEventPosition, getColorTextForEventPosition } from '../eventColors'
import { dayKey } from './dayPieces'

/**
 * `dateEvent` is the day under which the event is listed, in the format of dayKey. An event
 * without it is never highlighted as in progress.
 */
export type ShownEvent = ListedCalendarEvent & { dateEvent?: string }

type Props = {
  event: ShownEvent
  /** The calendar event's name or activity type. */
  name: string
  /** If true, the time and the name share one line. */
  wide?: boolean
}

/** List entry of a calendar event: time, name and description. */
export function ItemCalendar({ event, name, wide }: Props) {
  const { level, comment, start, end, description, statusClient } = event
  const color = getColorTextForEventPosition(event)
  // The line for a rejected event is the last child, so it is painted over the texts.
  return (
    <AppView style={[styles.entry, isInProgress(event) && styles.inProgress]}>
      <AppView style={wide && styles.wide}>
        <AppView style={styles.time}>
          {level === 'HIGH' && <AppImage source={AppImages.ENABLE_PRIORITY} style={styles.mark} />}
          {!!comment && <AppImage source={AppImages.COMMENT} style={styles.mark} />}
          <AppText size="note" style={{ color }}>
            {`${formatDateTime(start, 'HH:mm')} - ${formatDateTime(end, 'HH:mm')}`}
          </AppText>
        </AppView>
        <AppText
          boldOrLight="bold"
          numberOfLines={1}
          size="note"
          style={[styles.name, { backgroundColor: getColorForEventPosition(event), color }]}
        >
          {name}
        </AppText>
      </AppView>
      <AppText numberOfLines={1} size="note" style={{ color }}>
        {description}
      </AppText>
      {statusClient === 'REJECT' && <AppView style={styles.rejected} />}
    </AppView>
  )
}

function isInProgress({ dateEvent, start, end }: ShownEvent) {
  // Reads the clock once, so that the time and the day compared below belong to the same instant.
  // This happens during rendering, so the highlight changes only when the entry renders again.
  const now = dayjs()
  const time = now.format('HH:mm')
  // Zero-padded 24-hour texts sort in time order, so comparing strings is enough: "09:30" <
  // "10:05" < "11:00". Both bounds are exclusive, so at 09:30 sharp the event isn't in progress
  // yet.
  const isWithin = formatDateTime(start, 'HH:mm') < time && time < formatDateTime(end, 'HH:mm')
  // The time test ignores the date, so without the day check the entry would light up at the same
  // hour on other days.
  return dateEvent === dayKey(now) && isWithin
}

/**
 * `alignSelf` makes the name's background fit its text instead of filling the row, and `maxWidth`
 * keeps a long name inside the entry.
 */
const styles = StyleSheet.create({
  entry: { gap: 2, overflow: 'hidden', padding: spacing.xs },
  inProgress: { backgroundColor: '#cafcf1' },
  mark: { height: 10, width: 10 },
  name: {
    alignSelf: 'flex-start',
    borderRadius: radii.badge,
    maxWidth: '100%',
    paddingHorizontal: spacing.xs,
    paddingVertical: 2,
  },
  rejected: {
    backgroundColor: '#EB2959',
    height: 1,
    left: 0,
    position: 'absolute',
    right: 0,
    top: '50%',
  },
  time: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  wide: { flexDirection: 'row', gap: spacing.xs, justifyContent: 'space-between' },
})
