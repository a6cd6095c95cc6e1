/*
 * Draws one event as a coloured block at a place that the caller has already worked out. The
 * position is split into the event piece, which supplies texts and colours, and the remaining box,
 * which is used directly as a style. The box's height also decides how much of the description
 * fits below the time and the activity type.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { borders, colors, radii, spacing, type } from '#/theme/tokens'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import { getColorForEventPosition, getColorTextForEventPosition } from '../eventColors'
import { useActivityKinds } from '../useActivityKinds'
import type { PiecePosition } from './dayPieces'

type Props = { position: PiecePosition; onPress: () => void }

/** An event in the hourly grid of the day view. */
export function CalendarEvent({ position, onPress }: Props) {
  // Gives an empty label for a code that isn't among the configured kinds.
  const { labelOf } = useActivityKinds()
  // Everything in the position except `piece` ends up in the style array, so a new field there
  // must be a valid style property. The box comes after `styles.event` and wins where both set the
  // same property.
  const { piece, ...box } = position
  const color = getColorTextForEventPosition(piece)
  // Counts the whole text lines that fit, less the two taken by the time and the activity type.
  // With a line height of 16, a height of 100 gives 6 - 2 = 4, which is capped at 3 below, and a
  // height of 40 gives 2 - 2 = 0, so the description is left out.
  const lines = Math.floor(box.height / type.note.lineHeight) - 2
  return (
    <AppTouchableOpacity
      onPress={onPress}
      style={[styles.event, box, { backgroundColor: getColorForEventPosition(piece) }]}
      unstable_pressDelay={20}
    >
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
      {lines > 0 && (
        <AppText numberOfLines={Math.min(3, lines)} size="note" style={{ color }}>
          {piece.description}
        </AppText>
      )}
    </AppTouchableOpacity>
  )
}

/**
 * The absolute position makes the block relative to its parent, which must therefore be the area
 * that the box was measured for. The hidden overflow cuts off texts in a block too short for its
 * two fixed lines.
 */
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
