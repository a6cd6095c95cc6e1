/*
 * Draws one day as 24 rows of equal height, with the events placed over them. `breakData` cuts the
 * stored events to the day, `positionPieces` turns the pieces into coordinates, and
 * `CalendarEvent` draws each one. The first layout scrolls to the current hour. A horizontal swipe
 * only reports a direction to the parent, which owns the date.
 */
import { useRef } from 'react'
import { type ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useOpenEvent } from '../useOpenEvent'
import { CalendarEvent } from './CalendarEvent'
import { breakData, positionPieces } from './dayPieces'
import { pullToRefresh } from './pullToRefresh'
import { useSwipe } from './useSwipe'

/**
 * The hours 0 to 23 serve as labels and as keys, and their count divides the height of the grid.
 */
const hours = Array.from({ length: 24 }, (_, hour) => hour)

/** Hourly grid with the events of a day. */
export function TimeGrid({ date, onChangeDay }: { date: Date; onChangeDay: (days: 1 | -1) => void }) {
  const events = useAppSelector(state => state.calendarState.calendarData)
  const openEvent = useOpenEvent()
  // Passes on 1 for a swipe to the left and -1 for one to the right. The handlers do not claim a
  // touch when it starts, so events can still be pressed.
  const swipe = useSwipe(onChangeDay)
  const list = useRef<ScrollView>(null)
  // A ref and not state, because changing it must not cause another render.
  const hasScrolled = useRef(false)
  // The whole grid is at least 1200 points high. A window of 900 points gives 1200 / 24 = 50 per
  // hour, and one of 1470 gives 1440 / 24 = 60.
  const rowHeight = Math.max(useWindowDimensions().height - 30, 1200) / hours.length
  const now = dayjs().hour()

  // `onLayout` can fire again, for example when the window is resized, and the flag keeps that
  // from undoing the user's scrolling. With rows of 50 points, 14:00 scrolls to 700, while 9:00
  // scrolls to 450 / 1.3, about 346, which leaves roughly two earlier hours in view.
  const scrollToNow = () => {
    if (hasScrolled.current) return
    hasScrolled.current = true
    // Scroll to the current hour. In the morning, keep some earlier hours visible.
    list.current?.scrollTo({ animated: false, y: (now * rowHeight) / (now > 10 ? 1 : 1.3) })
  }
  // Labels, grid lines and `positionPieces` must all use the same `rowHeight`. With 50 points, an
  // event at 10:30 starts at 525, halfway down the row of 10:00.
  return (
    <AppScrollView
      onLayout={scrollToNow}
      ref={list}
      refreshControl={pullToRefresh}
      showsVerticalScrollIndicator={false}
    >
      <AppView {...swipe} style={styles.day}>
        <AppView style={styles.hours}>
          {hours.map(hour => (
            <AppText
              key={hour}
              style={[styles.hour, { height: rowHeight, lineHeight: rowHeight }, hour === now && styles.now]}
            >
              {`${hour}:00`}
            </AppText>
          ))}
        </AppView>
        <AppView style={styles.column}>
          {hours.map(hour => (
            <AppView key={hour} style={[styles.row, { height: rowHeight }]} />
          ))}
          {positionPieces(breakData(events, date), rowHeight).map((position, index) => (
            <CalendarEvent
              key={`${position.piece.idView} ${index}`}
              onPress={() => openEvent(position.piece)}
              position={position}
            />
          ))}
        </AppView>
      </AppView>
    </AppScrollView>
  )
}

/**
 * `overflow: 'hidden'` clips events whose indentation pushes them past the edge of the column.
 */
const styles = StyleSheet.create({
  column: { flex: 1, overflow: 'hidden' },
  day: { flexDirection: 'row', userSelect: 'none' },
  hour: {
    borderColor: colors.borderGrey,
    borderTopWidth: borders.thin,
    color: COLORS.labelTextColor,
    textAlign: 'center',
  },
  hours: { width: 100 },
  now: { backgroundColor: '#cafcf1' },
  row: { borderColor: colors.borderGrey, borderLeftWidth: borders.thin, borderTopWidth: borders.thin },
})
