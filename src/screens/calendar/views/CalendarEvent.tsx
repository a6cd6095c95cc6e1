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
import type { placePieces } from './dayPieces'

type Props = { place: ReturnType<typeof placePieces>[number]; onPress: () => void }

/** An event on the column of its day. */
export function CalendarEvent({ place, onPress }: Props) {
  const { labelOf } = useActivityKinds()
  const { piece, top, height, left, width } = place
  const color = getColorTextForEventPosition(piece)
  const isNarrow = width < 25
  const lines = Math.floor(height / type.note.lineHeight) - (isNarrow ? 2 : 1)
  return (
    <AppTouchableOpacity
      onPress={onPress}
      style={[
        styles.event,
        {
          backgroundColor: getColorForEventPosition(piece),
          height,
          left: `${left}%`,
          top,
          width: `${width}%`,
        },
      ]}
      unstable_pressDelay={20}
    >
      <AppView style={!isNarrow && styles.line}>
        <AppView style={styles.line}>
          {piece.level === 'HIGH' && <AppImage source={AppImages.ENABLE_PRIORITY} style={styles.mark} />}
          <AppText numberOfLines={1} size="note" style={{ color }}>
            {`${formatDateTime(piece.start, 'HH:mm')} - ${formatDateTime(piece.end, 'HH:mm')}`}
          </AppText>
        </AppView>
        <AppView style={styles.line}>
          <AppText boldOrLight="bold" numberOfLines={1} size="note" style={{ color }}>
            {labelOf(piece.code)}
          </AppText>
          {!!piece.comment && <AppImage source={AppImages.COMMENT} style={styles.mark} />}
        </AppView>
      </AppView>
      {lines > 0 && (
        <AppText numberOfLines={Math.min(3, lines)} size="note" style={{ color }}>
          {piece.description}
        </AppText>
      )}
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  event: {
    borderColor: colors.white,
    borderRadius: radii.badge,
    borderWidth: borders.thin,
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    position: 'absolute',
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  mark: { height: 10, width: 10 },
})
