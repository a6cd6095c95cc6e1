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
import { breakData, placePieces } from './dayPieces'
import { pullToRefresh } from './pullToRefresh'
import { useSwipe } from './useSwipe'

const hours = Array.from({ length: 24 }, (_, hour) => hour)

/** The events of a day at their time of day. */
export function TimeGrid({ date, onTurn }: { date: Date; onTurn: (days: 1 | -1) => void }) {
  const events = useAppSelector(state => state.calendarState.calendarData)
  const openEvent = useOpenEvent()
  const swipe = useSwipe(onTurn)
  const list = useRef<ScrollView>(null)
  const isPlaced = useRef(false)
  const rowHeight = Math.max(useWindowDimensions().height - 30, 1200) / hours.length
  const now = dayjs().hour()

  const showNow = () => {
    if (isPlaced.current) return
    isPlaced.current = true
    // In the morning the hours before stay in view.
    list.current?.scrollTo({ animated: false, y: (now * rowHeight) / (now > 10 ? 1 : 1.3) })
  }
  return (
    <AppScrollView
      onLayout={showNow}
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
          {placePieces(breakData(events, date), rowHeight).map((place, position) => (
            <CalendarEvent
              key={`${place.piece.idView} ${position}`}
              onPress={() => openEvent(place.piece)}
              place={place}
            />
          ))}
        </AppView>
      </AppView>
    </AppScrollView>
  )
}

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
