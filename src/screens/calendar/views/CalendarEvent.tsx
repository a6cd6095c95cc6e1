import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/AppImage'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { getColorForEventPosition, getColorTextForEventPosition } from '#/screens/calendar/eventColors'
import { useActivityKinds } from '#/screens/calendar/useActivityKinds'
import { borders, colors, radii, spacing, type } from '#/theme/tokens'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import {
  type CalendarDayPiece,
  getOrderOfEvent,
  getRelativeTopInDay,
  getStyleForOverlappingEvent,
} from './dayPieces'

type Props = {
  piece: CalendarDayPiece
  /** All of the day, and where among them this one stands. */
  pieces: CalendarDayPiece[]
  position: number
  /** Of an hour. */
  rowHeight: number
  onPress: () => void
}

/** An event on the column of its day. */
export function CalendarEvent({ piece, pieces, position, rowHeight, onPress }: Props) {
  const { labelOf } = useActivityKinds()
  const height = Math.max(40, (piece.diff * rowHeight * 24) / 100)
  const color = getColorTextForEventPosition(piece)
  return (
    <AppTouchableOpacity
      onPress={onPress}
      style={[
        styles.event,
        getStyleForOverlappingEvent(position, getOrderOfEvent(piece, pieces)),
        {
          backgroundColor: getColorForEventPosition(piece),
          height,
          top: `${getRelativeTopInDay(piece.start)}%`,
        },
      ]}
      unstable_pressDelay={20}
    >
      <AppView style={styles.line}>
        {piece.level === 'HIGH' && <AppImage source={AppImages.ENABLE_PRIORITY} style={styles.mark} />}
        <AppText size="note" style={{ color }}>
          {`${formatDateTime(piece.start, 'HH:mm')} - ${formatDateTime(piece.end, 'HH:mm')}`}
        </AppText>
        <AppText boldOrLight="bold" size="note" style={{ color }}>
          {labelOf(piece.code)}
        </AppText>
        {!!piece.comment && <AppImage source={AppImages.COMMENT} style={styles.mark} />}
      </AppView>
      <AppText
        numberOfLines={Math.min(3, Math.floor(height / type.note.lineHeight) - 1)}
        size="note"
        style={{ color }}
      >
        {piece.description}
      </AppText>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  event: {
    borderColor: colors.white,
    borderRadius: radii.badge,
    borderWidth: borders.thin,
    minWidth: '33%',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    position: 'absolute',
    right: 0,
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  mark: { height: 10, width: 10 },
})
